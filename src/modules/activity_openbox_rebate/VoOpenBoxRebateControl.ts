import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { type PTCL_S_Activity_SyncTotalGivePrize, SendActivity } from '@/modules/protocol/activity'
import { ActivityTotalGivePrizeTableData } from '@/staticdata/activityRecharges'
import { ExchangeTableData } from '@/staticdata/events'
import { single } from '@/utils/single'

export interface VoOpenBoxRebateData {
  readonly m_cfgData: ActivityTotalGivePrizeTableData
  /** The chests that are counted and not paid for yet. */
  readonly num: number
  /** The rebates that these are worth. */
  readonly ready: number
  /** The items that count. */
  readonly boxIDs: readonly number[]
}

export class VoOpenBoxRebateControl extends ActivityRecords<PTCL_S_Activity_SyncTotalGivePrize> {
  static readonly getInstance = single(() => new VoOpenBoxRebateControl())

  /** The rebate that runs, once the server has told of it. A batch of no chests is no rebate. */
  get currentActivity(): VoOpenBoxRebateData | undefined {
    const activity = VOActivityControl.getInstance().running(EventType.chestRebate)
    const record = activity && this.recordOf(activity.m_atyID)
    const row = record && ActivityTotalGivePrizeTableData.getData(record.activityID)
    if (!row?.num) return undefined
    const { num } = record!
    const boxIDs = ExchangeTableData.getData(row.param2)?.exchangeItem.map(({ dropID }) => dropID) ?? []
    return { m_cfgData: row, num, ready: Math.floor(num / row.num), boxIDs }
  }

  /** Of all rebates that are ready. */
  get duePrize(): Drop[] {
    const { ready = 0, m_cfgData: row } = this.currentActivity ?? {}
    return ready && row ? row.prize.map(drop => ({ ...drop, dropNum: drop.dropNum * ready })) : []
  }

  /** Chests of that kind that count towards the rebate so far, and how many it takes. */
  rebateOf(boxID: number): { readonly opened: number; readonly needed: number } | undefined {
    const rebate = this.currentActivity
    return rebate?.boxIDs.includes(boxID) ? { opened: rebate.num, needed: rebate.m_cfgData.num } : undefined
  }

  requestReceiveTotalGivePrize(): void {
    const rebate = this.currentActivity
    if (rebate?.ready)
      SendActivity.__cs__p_activity_receivetotalgiveprize({ activityID: rebate.m_cfgData.id })
  }
}
