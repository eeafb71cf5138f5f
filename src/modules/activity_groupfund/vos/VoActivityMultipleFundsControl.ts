import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { duePrizes } from '@/modules/activitys/milestones'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_NewGrowthFund_SyncData } from '@/modules/protocol/activity'
import { ActivityMultipleFundTableDataUtils as tables } from '@/modules/utils/funds'
import type { NewGrowthFundGroupTableData, NewGrowthFundTableData } from '@/staticdata/funds'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'

export interface VoActivityFundTierData {
  readonly m_fundTabData: NewGrowthFundTableData
  readonly m_hasCond: boolean
  readonly m_prizeData: readonly Drop[]
  readonly state: 'not reached' | 'can be claimed' | 'claimed'
}

export interface VoActivityMultipleFundData {
  readonly m_isRecharge: boolean
  readonly m_rechargeTab: RechargeTableData
  readonly m_freeGroupData: readonly VoActivityFundTierData[]
  /** At the same places as the free ones. */
  readonly m_vipGroupData: readonly VoActivityFundTierData[]
}

/** The client types of the funds that share the page, in the order of its tabs. */
export const fundTypes = (): number[] =>
  tables
    .getClientBtnTableData()
    .sort((a, b) => a.btnAreaIndex - b.btnAreaIndex)
    .map(({ id }) => id)

/** The first place at which either line has something to claim; -1 without one. */
export const firstDue = ({
  m_freeGroupData: free,
  m_vipGroupData: paid,
}: VoActivityMultipleFundData): number =>
  free.findIndex((tier, at) => [tier, paid[at]].some(({ state }) => state === 'can be claimed'))

/** The funds with a free and a paid line of prizes. The server says which tiers are reached. */
export class VoActivityMultipleFundsControl extends ActivityRecords<PTCL_S_Activity_NewGrowthFund_SyncData> {
  static readonly getInstance = single(() => new VoActivityMultipleFundsControl())

  /** Nothing before the server has told of it. */
  fundOf(activityID: number): VoActivityMultipleFundData | undefined {
    const lines = tables.getGrowthFundGroupByActivityID(activityID) ?? []
    const [free, paid] = [lines.find(line => !line.rechargeID), lines.find(line => line.rechargeID)]
    const record = this.recordOf(activityID)
    if (!record || !free || !paid) return undefined
    return {
      m_isRecharge: !!record.lines.getObj(paid.groupID)?.isRecharge,
      m_rechargeTab: RechargeTableData.getData(paid.rechargeID)!,
      m_freeGroupData: this.tiersOf(free),
      m_vipGroupData: this.tiersOf(paid),
    }
  }

  /** Whether it has anything left to pay. */
  isOpen(activityID: number): boolean {
    const fund = this.fundOf(activityID)
    return (
      !!fund && [...fund.m_freeGroupData, ...fund.m_vipGroupData].some(({ state }) => state !== 'claimed')
    )
  }

  duePrizes(activityID: number): Drop[] {
    const { m_freeGroupData: free = [], m_vipGroupData: paid = [] } = this.fundOf(activityID) ?? {}
    return duePrizes([...free, ...paid].map(({ state, m_prizeData: prize }) => ({ state, prize })))
  }

  private tiersOf({
    activityID,
    groupID,
    rechargeID,
  }: NewGrowthFundGroupTableData): VoActivityFundTierData[] {
    const line = this.recordOf(activityID)?.lines.getObj(groupID)
    const pays = !rechargeID || line?.isRecharge
    return (tables.getGrowthFundDataByGroupID(activityID, groupID) ?? []).map(row => {
      const reached = line?.prizes.getObj(row.index)
      return {
        m_fundTabData: row,
        m_hasCond: !!reached,
        m_prizeData: row.prize,
        state: reached?.isReceive ? 'claimed' : reached && pays ? 'can be claimed' : 'not reached',
      }
    })
  }
}
