import type { Drop } from '@/modules/item_datas/itemKinds'
import type { ActivityRechargeGearTableData } from '@/staticdata/activities'
import { RechargeTableData } from '@/staticdata/shop'

/** `clientType` of a gear that can be had several times. */
const COUNTED = 2

/** One pack of an activity, and how often the role has had it. */
export class VOActivityRoleRechargeGearData {
  constructor(
    readonly m_activityID: number,
    readonly m_tabledata: ActivityRechargeGearTableData,
    readonly m_isReceive = false,
    readonly m_rechargeNum = 0,
  ) {}

  get m_gearID(): number {
    return this.m_tabledata.id
  }

  get maxNum(): number {
    return this.m_tabledata.clientType === COUNTED ? this.m_tabledata.rechargeNum : 1
  }

  get leftNum(): number {
    return this.m_tabledata.clientType === COUNTED
      ? Math.max(0, this.maxNum - this.m_rechargeNum)
      : Number(!this.m_isReceive)
  }

  /** It was paid for, and its prize waits. */
  get isDue(): boolean {
    return this.m_rechargeNum > 0 && !this.m_isReceive && this.m_tabledata.clientType !== COUNTED
  }

  /** Those that are left sort first. */
  get weight(): number {
    return (this.leftNum ? 1 : 100) + this.m_gearID
  }

  /** For one that costs money. */
  get product(): RechargeTableData | undefined {
    const { rechargeID } = this.m_tabledata
    return rechargeID ? RechargeTableData.getData(rechargeID) : undefined
  }

  get prize(): readonly Drop[] {
    return (this.product ?? this.m_tabledata).prize
  }

  get isFree(): boolean {
    return !this.m_tabledata.rechargeID && !this.m_tabledata.cost.length
  }
}
