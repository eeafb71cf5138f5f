import { secondsUntil, serverSeconds } from '@/common/time/serverClock'
import { type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { PTCL_S_Activity_LuckRaffle_GetData } from '@/modules/protocol/activity'
import { ActivityLuckRaffleTableDataUtils } from '@/modules/utils/draws'
import { type ActivityLuckRafflePoolTableData, ActivityLuckRaffleTableData } from '@/staticdata/activityDraws'

/** The prizes of a raffle, clockwise from the top of its wheel. */
export const wheelOf = (activityID: number): readonly ActivityLuckRafflePoolTableData[] =>
  ActivityLuckRaffleTableDataUtils.getLuckRafflePool(
    ActivityLuckRaffleTableData.getData(activityID)?.luckRafflePoolID ?? 0,
  ) ?? []

/** How far the player is in a raffle. */
export class VoLuckRaffleData {
  readonly totalNum: number
  readonly replenishNum: number
  /** Free draws of today. */
  readonly freeLeft: number
  readonly totalNumInfo: readonly Milestone[]
  /** The milestone with the grand prize. */
  readonly specialItem: Milestone | undefined
  /** UTC seconds. */
  private readonly pauseEnd: number

  constructor(
    data: PTCL_S_Activity_LuckRaffle_GetData,
    readonly tabledata: ActivityLuckRaffleTableData,
  ) {
    const rows = ActivityLuckRaffleTableDataUtils.getLuckRaffleTotalTime(data.activityID) ?? []
    this.totalNum = data.totalNum
    this.replenishNum = data.replenishNum
    this.freeLeft = Math.max(0, tabledata.dayNum - data.dayNum)
    this.pauseEnd = data.cdTime && Math.ceil(serverSeconds()) + data.cdTime
    this.totalNumInfo = milestonesOf(
      data.totalNum,
      rows.map(({ totalNum: need, prize }) => ({
        need,
        prize,
        isTaken: data.totalNumInfo.getObj(need)?.bIsReceive,
      })),
    )
    this.specialItem = this.totalNumInfo[rows.findLastIndex(row => row.grandPrize)]
  }

  /** Seconds until the next free draw, if one is left. */
  get cdTime(): number {
    return this.freeLeft && Math.max(0, secondsUntil(this.pauseEnd))
  }
}
