import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_CoinRecharge_SyncData } from '@/modules/protocol/activity'
import { ActivityCoinRechargeTableDataUtils } from '@/modules/utils/funds'
import { game } from '@/modules/utils/game'
import type { ActivityCoinRechargeTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'
import { PositionType } from '../PositionType'

/** By client type: how the page shows the packs, and the slot of the day's first look. */
export const CHAINS = {
  [EventType.giftTrail]: { layout: 'trail' },
  [EventType.gemTrail]: { layout: 'trail' },
  [EventType.giftPicks]: { layout: 'picks' },
  [EventType.runePicks]: { layout: 'picks' },
  [EventType.giftStairs]: { layout: 'stairs' },
} as const

export interface VoMakeMoneyPosition {
  readonly cfgData: ActivityCoinRechargeTableData
  /** The purchases so far. */
  readonly coinFinishNum: number
  readonly isSaleOut: boolean
  /** 1 until the pack before it is sold out. */
  readonly islock: number
}

export class VoActivityMakeMoneyControl extends ActivityRecords<PTCL_S_Activity_CoinRecharge_SyncData> {
  static readonly getInstance = single(() => new VoActivityMakeMoneyControl())

  /**
   * In the table's order; none before the server has told of them. They end before the first that can't be had here, for
   * want of videos or because no money is taken, since that one would have to open the others.
   */
  getServerData(activityID: number): VoMakeMoneyPosition[] {
    const rows = ActivityCoinRechargeTableDataUtils.getCoinRechargeDataByID(activityID) ?? []
    const all = rows.flatMap(cfgData => {
      const state = this.recordOf(activityID)?.positions.getObj(cfgData.positionID)
      return state ? { cfgData, ...state } : []
    })
    const end = all.findIndex(({ cfgData, isSaleOut }) => !isSaleOut && !isOffered(cfgData))
    return end < 0 ? all : all.slice(0, end)
  }

  /** In the packs that cost nothing, not even a video. */
  duePrizes(activityID: number): Drop[] {
    return this.getServerData(activityID).flatMap(
      ({ cfgData: { type, nowPrice, prize }, isSaleOut, islock }) =>
        !isSaleOut && !islock && type === PositionType.items && nowPrice <= 0 ? prize : [],
    )
  }

  hasVideoPack(activityID: number): boolean {
    const packs = this.getServerData(activityID).filter(({ isSaleOut, islock }) => !isSaleOut && !islock)
    return (
      packs.some(({ cfgData }) => cfgData.type === PositionType.video) && VideoAdControl.getInstance().isReady
    )
  }
}

const isOffered = ({ type }: ActivityCoinRechargeTableData): boolean =>
  type === PositionType.money
    ? game.mayRecharge()
    : type !== PositionType.video || VideoAdControl.getInstance().isOffered
