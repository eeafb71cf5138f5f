import { duePrizes, type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_T_Activity_BingoLuckDraw_Data } from '@/modules/protocol/activity'
import { ActivityBingoTableDataUtils as tables } from '@/modules/utils/draws'
import { rowBy } from '@/modules/utils/shapes'
import {
  ActivityBingoLuckDrawBingoPositionTableData,
  type ActivityBingoLuckDrawTableData,
} from '@/staticdata/activityDraws'

const lineRow = rowBy(ActivityBingoLuckDrawBingoPositionTableData, 'activityID', 'postionID')

const FIVE = [1, 2, 3, 4, 5]
/** Ten times the row, plus the column. */
const GRID_IDS = FIVE.flatMap(row => FIVE.map(column => 10 * row + column))
const LINE_IDS = [101, 102, 103, 104, 105, 106, 107, 91, 92, 93, 94, 95]

/** A cell of the grid, which is claimed as soon as it is uncovered; or the prize of a line. */
export interface VoBingoPrizeCell {
  readonly postionID: number
  readonly state: Milestone['state']
  readonly prize: Drop | undefined
}

/** One bingo as the server has told it last. */
export class VoBingoLuckDrawData {
  readonly grid: readonly VoBingoPrizeCell[]
  readonly lines: readonly VoBingoPrizeCell[]
  readonly totalPrizes: readonly (Milestone & { readonly prizeID: number })[]

  constructor(
    readonly tabledata: ActivityBingoLuckDrawTableData,
    readonly data: PTCL_T_Activity_BingoLuckDraw_Data,
  ) {
    const { id } = tabledata
    const totals = tables.getBingoLuckDrawTotalPrize(id) ?? []
    this.grid = GRID_IDS.map(postionID => {
      const cell = data.commonPrizes.getObj(postionID)
      const prize = cell && tables.getCommonTableData(id, data.round, cell.prizeID)?.prizes[0]
      return { postionID, prize, state: cell ? 'claimed' : 'not reached' }
    })
    this.lines = LINE_IDS.map(postionID => {
      const line = data.bingoPrizes.getObj(postionID)
      const prize = line && tables.getBingoTableData(id, data.round, line.prizeID)?.prizes[0]
      return {
        postionID,
        prize,
        state: !line?.bActivate ? 'not reached' : line.bReceive ? 'claimed' : 'can be claimed',
      }
    })
    this.totalPrizes = milestonesOf(
      data.totalLuckDrawNum,
      totals.map(({ condTotalDrawNum, prizes, prizeID }) => ({
        need: condTotalDrawNum,
        prize: prizes,
        isTaken: data.totalLuckDrawNumPrizes.getObj(prizeID)?.bReceive,
      })),
    ).map((milestone, at) => ({ ...milestone, prizeID: totals[at].prizeID }))
  }

  cellsOfLine(postionID: number): readonly number[] {
    return lineRow(this.tabledata.id, postionID)?.receivePositions ?? []
  }

  /** The first that is not taken; the last one when all are. */
  get nextTotalPrize() {
    return this.totalPrizes.find(({ state }) => state !== 'claimed') ?? this.totalPrizes.at(-1)
  }

  get canRefresh(): boolean {
    return (
      this.lines.filter(({ state }) => state !== 'not reached').length >= this.tabledata.limitBingoPrizeNum
    )
  }

  get duePrizes(): Drop[] {
    const lines = this.lines.map(({ state, prize }) => ({ state, prize: prize ? [prize] : [] }))
    return duePrizes([...lines, ...this.totalPrizes])
  }

  /** All draws of the event are made. */
  get isOver(): boolean {
    const last = tables.getBingoLuckDrawMaxTotalTimes(this.tabledata.id)
    return !!last && this.data.totalLuckDrawNum >= last.condTotalDrawNum
  }

  /** All draws of the day are made. */
  get isDayOver(): boolean {
    return this.data.dayLuckDrawNum >= this.tabledata.dayCommonNum
  }

  /** How many can still be made, with so many days after this one. */
  drawsLeft(daysToCome: number): number {
    const { dayLuckDrawNum: today, totalLuckDrawNum: total } = this.data
    const { dayCommonNum: eachDay } = this.tabledata
    const last = this.totalPrizes.at(-1)?.need ?? Number.POSITIVE_INFINITY
    return Math.min(last - total, eachDay * (1 + daysToCome) - today)
  }

  /** Whether so many draws in all can still be made. */
  isInReach(need: number, daysToCome: number): boolean {
    return need <= this.data.totalLuckDrawNum + this.drawsLeft(daysToCome)
  }

  /** Why no draw can be made, whatever the player can pay. */
  get obstacle() {
    if (this.isOver) return 'activity_bingo_luck_draw_total_max_times'
    if (this.isDayOver) return 'activity_bingo_luck_draw_day_max_times'
    return this.grid.every(({ state }) => state === 'claimed') ? 'bingo_card_full' : undefined
  }
}
