import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_GetExchangeData } from '@/modules/protocol/commonexchangeactivity'
import type { PTCL_T_Exchange_Data } from '@/modules/protocol/records'
import type { PTCL_T_Role_ExchangeData } from '@/modules/protocol/role'
import {
  ActivityExchangeGroupTableDataUtils,
  ActivityExchangeTableDataUtils,
} from '@/modules/utils/exchanges'
import { all } from '@/modules/utils/shapes'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'
import { fromTables } from '@/staticdata/fromTables'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import type { ExchangeCounts } from './ExchangeRecord'
import { VOExchange } from './VOExchange'
import { VoActivityExchange } from './VoActivityExchange'

const NEVER: ExchangeCounts = { totleNum: 0, dayNum: 0, weekNum: 0 }

const groupOfExchange = fromTables(
  () =>
    new Map(
      all(ExchangeGroupTableData).flatMap(({ id, exchangeIDs }) =>
        exchangeIDs.map(exchangeID => [exchangeID, id] as const),
      ),
    ),
)

/** By exchange id. An entry of the server's is one exchange, or a group that holds its exchanges. */
function countsIn(entries: HashMap<number, PTCL_T_Exchange_Data>): Map<number, ExchangeCounts> {
  const counts = entries.values.flatMap(entry => (entry.exchanges.size ? entry.exchanges.values : entry))
  return new Map(counts.map(each => [each.exchangeID, each]))
}

type ExchangeEvent =
  /** Counts have changed; with the activity's id if they are an activity's. */
  | 'EXCHANGE_UPDATE'
  /** An exchange is made and its goods are in the bag; with the reply. */
  | 'EXCHANGE_DONE'

/** The records of all exchanges. Each is made when it is first asked for, and stays the same object for a role. */
export class VOExchangeControl extends Dispatcher<ExchangeEvent> {
  static readonly getInstance = single(() => new VOExchangeControl())

  private readonly role = perRole(() => ({
    own: new Map<number, VOExchange>(),
    ofActivities: new Map<string, VoActivityExchange>(),
    winsLeft: new Map<number, number>(),
  }))

  updateExchangeData({ groups }: PTCL_T_Role_ExchangeData): void {
    const counts = countsIn(groups)
    for (const id of [...counts.keys(), ...this.role.own.keys()])
      this.getExchange(id)?.updateData(counts.get(id) ?? NEVER)
    this.event('EXCHANGE_UPDATE')
  }

  updateActivityExchangeData({ activityID, groups, winsLeft }: PTCL_S_Activity_GetExchangeData): void {
    const counts = countsIn(groups)
    this.role.winsLeft.set(activityID, winsLeft)
    for (const record of this.getActivityExchanges(activityID))
      record.updateData(counts.get(record.exchangeData.exchangeID) ?? NEVER)
    this.event('EXCHANGE_UPDATE', activityID)
  }

  /** No further victory brings the activity's tokens today. */
  isWonOut(activityID: number): boolean {
    return this.role.winsLeft.get(activityID) === 0
  }

  getExchange(exchangeID: number): VOExchange | undefined {
    const { own } = this.role
    const row = ExchangeTableData.getData(exchangeID)
    if (row && !own.has(exchangeID)) own.set(exchangeID, new VOExchange(row))
    return own.get(exchangeID)
  }

  /** 0 for an exchange that no group lists. */
  getExchangeGroupID(exchangeID: number): number {
    return groupOfExchange().get(exchangeID) ?? 0
  }

  getExchageData(groupID: number, exchangeID: number): VOExchange | undefined {
    return this.getExchageGroupData(groupID).getObj(exchangeID)
  }

  getExchageGroupData(groupID: number): HashMap<number, VOExchange> {
    const group = new HashMap<number, VOExchange>()
    for (const record of this.getExchangeGroupDataArray(groupID)) group.putObj(record.exchangeData.id, record)
    return group
  }

  getExchangeGroupDataArray(groupID: number): VOExchange[] {
    return (
      ExchangeGroupTableData.getData(groupID)?.exchangeIDs.flatMap(id => this.getExchange(id) ?? []) ?? []
    )
  }

  getActivityExchageData(activityID: number, exchangeID: number): VoActivityExchange | undefined {
    const { ofActivities } = this.role
    const key = `${activityID}-${exchangeID}`
    const row = ActivityExchangeTableDataUtils.getDataByExchangeId(activityID, exchangeID)
    if (row && !ofActivities.has(key)) ofActivities.set(key, new VoActivityExchange(row))
    return ofActivities.get(key)
  }

  /** In the table's order. */
  getActivityExchanges(activityID: number): VoActivityExchange[] {
    const rows = ActivityExchangeTableDataUtils.getDataByActivityID(activityID) ?? []
    return rows.flatMap(({ exchangeID }) => this.getActivityExchageData(activityID, exchangeID) ?? [])
  }

  getActivityExchangeGroupID(activityID: number): number {
    return ActivityExchangeGroupTableDataUtils.getDataByActivityId(activityID)?.groupID ?? 0
  }
}
