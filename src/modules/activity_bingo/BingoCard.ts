import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import type {
  UI_ItemBingoCard,
  UI_ItemBingoCell,
  UI_ItemBingoLine,
} from '@/guicode/viewuicode/activity_bingo'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { SendActivity } from '@/modules/protocol/activity'
import type { Component } from '@/uikit/Component'
import type { VoBingoLuckDrawData, VoBingoPrizeCell } from './VoBingoLuckDrawData'

/** The light hops over covered cells, ever slower, before it comes to the drawn one. */
const HOPS_MS = [70, 70, 80, 90, 110, 140, 180, 240]
/** From cell to cell of a line that is complete. */
const ALONG_LINE_MS = 70
/** Clockwise around the grid. */
const LINES_IN_TURN = [91, 92, 93, 94, 95, 107, 106, 105, 104, 103, 102, 101]

type PrizeCell = Component & Pick<UI_ItemBingoLine, 'c_state' | 'm_click'>

/** A prize that is claimed by a tap when it is due, and tells of itself otherwise. */
export function showPrize(
  cell: PrizeCell,
  state: VoBingoPrizeCell['state'],
  prize: Drop | undefined,
  claim: () => void,
): void {
  cell.c_state.page = state
  cell.m_click.setClick(cell, claim)
  showItem(cell, prize, state !== 'can be claimed')
}

/** The same for a prize for so many draws. */
export function showTotalPrize(
  cell: PrizeCell,
  activityID: number,
  { prizeID, state, prize }: VoBingoLuckDrawData['totalPrizes'][number],
): void {
  showPrize(cell, state, prize[0], () =>
    SendActivity.__cs__p_activity_bingoluckdraw_receivetotalluckdrawnumprize({ activityID, prizeID }),
  )
}

/** The grid and the prizes of its lines, with all their movements. */
export class BingoCard {
  private isKept = false
  private grid: readonly VoBingoPrizeCell[] = []

  constructor(
    private readonly view: UI_ItemBingoCard,
    private readonly claim: (line: number) => void,
  ) {}

  show({ grid, lines }: VoBingoLuckDrawData): void {
    if (this.isKept) return
    this.grid = grid
    for (const { postionID, prize } of grid) this.showCell(postionID, prize)
    for (const line of lines) this.showLine(line)
  }

  /** Until `stop`, only its movements change it: they must not be overtaken by their outcome. */
  keep(): void {
    this.isKept = true
  }

  stop(): void {
    this.isKept = false
    timer.clearAll(this)
  }

  uncover(positionID: number, prize: Drop, done: () => void): void {
    this.showCell(positionID, prize)
    done()
  }

  playDrawRewardAnim(positionID: number, prize: Drop, done: () => void, hop = 0): void {
    const others = this.grid.filter(cell => !cell.prize && cell.postionID !== positionID)
    if (hop < HOPS_MS.length && others.length) {
      this.cellOf(others[Math.floor(clock.random() * others.length)].postionID).t_flash.play()
      playDrawSound('tick')
      timer.once(HOPS_MS[hop], this, () => this.playDrawRewardAnim(positionID, prize, done, hop + 1))
      return
    }
    const { t_show: show } = this.cellOf(positionID)
    this.showCell(positionID, prize)
    playDrawSound('win')
    show.play()
    timer.once(show.duration, this, done)
  }

  /** Reveals the lines that are newly complete, one after the other. */
  checkBingoCondition(record: VoBingoLuckDrawData, done: () => void): void {
    const line = record.lines.find(
      ({ postionID, state }) =>
        state === 'can be claimed' && this.lineOf(postionID).c_state.page === 'not reached',
    )
    if (!line) return void done()
    const { t_show: show } = this.lineOf(line.postionID)
    this.showLine(line)
    playDrawSound('grand')
    show.play()
    this.view.t_bingo.play()
    for (const [at, cell] of record.cellsOfLine(line.postionID).entries())
      timer.once(at * ALONG_LINE_MS, this, () => this.cellOf(cell).t_flash.play())
    timer.once(this.view.t_bingo.duration, this, () => this.checkBingoCondition(record, done))
  }

  /** A wave covers the grid, and then runs around it with the new prizes of the lines. */
  playRefreshAllReward({ grid, lines }: VoBingoLuckDrawData, done: () => void): void {
    for (const { postionID: id } of grid)
      timer.once(200 * (Math.floor(id / 10) - 1) + 100 * ((id % 10) - 1), this, () => {
        this.showCell(id, undefined)
        this.cellOf(id).t_hide.play()
      })
    for (const line of lines)
      timer.once(1000 + 60 * LINES_IN_TURN.indexOf(line.postionID), this, () => {
        const { t_hide: hide } = this.lineOf(line.postionID)
        this.showLine(line)
        playDrawSound('tick')
        hide.play()
        if (line.postionID === LINES_IN_TURN.at(-1)) timer.once(hide.duration, this, done)
      })
  }

  private cellOf(id: number): UI_ItemBingoCell {
    return this.view.getChild<UI_ItemBingoCell>(`item_${id}`)!
  }

  private lineOf(id: number): UI_ItemBingoLine {
    return this.view.getChild<UI_ItemBingoLine>(`item_${id}`)!
  }

  private showCell(id: number, prize: Drop | undefined): void {
    const cell = this.cellOf(id)
    cell.c_state.pageIf('uncovered', prize)
    if (prize) showItem(cell, prize)
  }

  private showLine({ postionID, state, prize }: VoBingoPrizeCell): void {
    showPrize(this.lineOf(postionID), state, prize, () => this.claim(postionID))
  }
}
