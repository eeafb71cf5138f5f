import type { PTCL_S_Activity_GetRandomPrizeData } from '@/modules/protocol/activity'
import { ActivityRandomPrizeTableDataUtils as tables } from '@/modules/utils/draws'
import { holds } from '@/modules/utils/owned'
import type { ActivityRandomPrizeTableData } from '@/staticdata/activityRecharges'

/** The way to one chest. Amounts are hundredths. */
export interface VOCaptainTreasureProgress {
  readonly condRechargeNum: number
  readonly progressMaxValue: number
  readonly progressNowValue: number
  /** What the player has yet to spend for it, chests before it included. */
  readonly missing: number
  /** It is the last one, and is reached. */
  readonly isMixType: boolean
}

/** What the player has spent in one captain's treasure, and which chests they have opened. */
export class VOCaptainTreasure {
  readonly activityID: number
  readonly rechargeNum: number
  /** Chests that are unlocked and not opened. */
  readonly prizeLastNum: number
  /** The chest that is opened next; none when all are. */
  readonly next: ActivityRandomPrizeTableData | undefined

  constructor({ activityID, rechargeNum, prizeNum, prizeLastNum }: PTCL_S_Activity_GetRandomPrizeData) {
    this.activityID = activityID
    this.rechargeNum = rechargeNum
    this.prizeLastNum = prizeLastNum
    this.next = tables.getRandomPrizeTableData(activityID, prizeNum - prizeLastNum + 1)
  }

  /** A chest is unlocked, and the player has what it takes. */
  get canOpen(): boolean {
    const { prizeLastNum, next } = this
    return prizeLastNum > 0 && !!next?.cost.every(holds)
  }

  get nextNumNeedMoney(): number {
    return Math.max(0, (this.next?.condRechargeNum ?? 0) - this.rechargeNum)
  }

  get isMaxGetNum(): boolean {
    return this.rechargeNum >= tables.getCondRechargeMaxNum(this.activityID)
  }

  getPrizeNeedMoney(): VOCaptainTreasureProgress[] {
    return tables
      .getPrizeNeedMoney(this.activityID)
      .map(({ condRechargeNum, CondRechargeLastNum: from }, at, all) => ({
        condRechargeNum,
        progressMaxValue: condRechargeNum - from,
        progressNowValue: Math.max(0, Math.min(this.rechargeNum, condRechargeNum) - from),
        missing: Math.max(0, condRechargeNum - this.rechargeNum),
        isMixType: at === all.length - 1 && this.rechargeNum >= condRechargeNum,
      }))
  }
}
