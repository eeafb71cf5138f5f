import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import type { PTCL_S_Activity_CoinRecharge_SyncData } from '@/modules/protocol/activity'
import { ActivityCoinRechargeTableDataUtils } from '@/modules/utils/funds'
import type { ActivityCoinRechargeTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'
import { PositionType } from '../PositionType'

/** By client type: how the page shows the packs, and the slot of the day's first look. */
export const CHAINS = {
  10156: { layout: 'trail', firstLook: 5290 },
  10157: { layout: 'trail', firstLook: 5291 },
  10187: { layout: 'picks', firstLook: 5292 },
  10188: { layout: 'picks', firstLook: 5293 },
  10521: { layout: 'stairs', firstLook: 5294 },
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

  /** In the table's order; none before the server has told of them. */
  getServerData(activityID: number): VoMakeMoneyPosition[] {
    const rows = ActivityCoinRechargeTableDataUtils.getCoinRechargeDataByID(activityID) ?? []
    return rows.flatMap(cfgData => {
      const state = this.recordOf(activityID)?.positions.getObj(cfgData.positionID)
      return state ? { cfgData, ...state } : []
    })
  }

  /** A pack waits that costs nothing. */
  getRedPointState(activityID: number): boolean {
    return this.getServerData(activityID).some(
      ({ cfgData, isSaleOut, islock }) =>
        !isSaleOut && !islock && cfgData.type !== PositionType.money && cfgData.nowPrice <= 0,
    )
  }
}
