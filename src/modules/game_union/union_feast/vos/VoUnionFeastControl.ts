import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import {
  PTCL_T_Sociaty_Dinner_Data,
  type PTCL_T_Sociaty_Dinner_Table,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { SociatyDinnerTableDataUitls } from '@/modules/utils/guild'
import { all } from '@/modules/utils/shapes'
import { SociatyDinnerCommonTableData, type SociatyDinnerTimeTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { perGuild } from '../../vo/perGuild'
import { feastHours, TableState } from '../feastRules'
import { VoUnionFeastTableData } from './VoUnionFeastTableData'

type FeastEvent =
  | 'UNION_FEAST_STATE_CHANGE'
  /** The server has taken what was sent, or the player must stay where they are: the dialogs of it close. */
  | 'FEAST_TIME_SET'
  | 'FEAST_SEATED'
  | 'FEAST_MUST_STAY'

/** The guild's feast, as the server last told it. */
export class VoUnionFeastControl extends Dispatcher<FeastEvent> {
  static readonly getInstance = single(() => new VoUnionFeastControl())

  private readonly held = perGuild(() => ({
    data: new PTCL_T_Sociaty_Dinner_Data(),
    tableInfo: undefined as VoUnionFeastTableData | undefined,
    tablelist: [] as VoUnionFeastTableData[],
    /** The table to join once the present one is left. */
    m_joinNewTableUID: 0,
    /** The table that was left for it, as long as it takes guests. */
    leftTableUID: 0,
  }))

  get serverdata(): PTCL_T_Sociaty_Dinner_Data {
    return this.held.data
  }

  get config(): SociatyDinnerCommonTableData {
    const feasts = all(SociatyDinnerCommonTableData)
    return feasts.find(({ id }) => id === this.held.data.configId) ?? feasts[0]
  }

  get timeTableData(): SociatyDinnerTimeTableData {
    return (
      SociatyDinnerTableDataUitls.timeMap.getObj(this.held.data.timeId) ??
      SociatyDinnerTableDataUitls.defaultTime!
    )
  }

  /** At which the player sits. */
  get tableInfo(): VoUnionFeastTableData | undefined {
    return this.held.tableInfo
  }

  get tablelist(): readonly VoUnionFeastTableData[] {
    return this.held.tablelist
  }

  /** A table as it is now. One that is gone stays as it was. */
  latest(table: VoUnionFeastTableData): VoUnionFeastTableData {
    const known = [this.tableInfo, ...this.tablelist]
    return known.find(each => each?.tableUID === table.tableUID) ?? table
  }

  get rewardsLeft(): number {
    return this.config.rewardTimes - this.held.data.joinCount
  }

  get hours(): ReturnType<typeof feastHours> {
    return feastHours(this.config, this.timeTableData, serverSeconds())
  }

  /** Why the player can open no table, though the feast is on. */
  get whyNoTable(): WordKey | undefined {
    if (this.rewardsLeft <= 0) return 'union_feast_word_daily_reward_max_time'
    const { hours } = this
    return hours && serverSeconds() >= hours.late ? 'union_feast_word_errcode_13' : undefined
  }

  requestSociatyDinnerSyncData(): void {
    SendSociaty.__cs__p_sociaty_dinner_syncdata({})
  }

  requestSociatyDinnerTableList(): void {
    SendSociaty.__cs__p_sociaty_dinner_table_list({})
  }

  requestSociatyDinnerTableLeave(tableId: number, newTableUID = 0): void {
    this.held.m_joinNewTableUID = newTableUID
    SendSociaty.__cs__p_sociaty_dinner_table_leave({ tableId })
  }

  receiveSociatyDinnerSyncData(data: PTCL_T_Sociaty_Dinner_Data): void {
    this.held.data = data
    this.sitAt(data.tableInfo)
  }

  receiveSociatyDinnerTableList(tables: readonly PTCL_T_Sociaty_Dinner_Table[]): void {
    this.held.tablelist = tables.flatMap(table => VoUnionFeastTableData.of(table, this.config) ?? [])
    this.event('UNION_FEAST_STATE_CHANGE')
  }

  receiveSociatyDinnerTableLeave(): void {
    const tableId = this.held.m_joinNewTableUID
    this.held.m_joinNewTableUID = 0
    const isGathering = this.tableInfo?.tableState === TableState.assembling
    this.held.leftTableUID = tableId && isGathering ? this.tableInfo.tableUID : 0
    if (tableId) SendSociaty.__cs__p_sociaty_dinner_table_join({ tableId })
    this.sitAt(undefined)
  }

  /** Somebody was quicker to the new table's last seat: the player goes back to their own. */
  returnToSeat(): void {
    const tableId = this.held.leftTableUID
    this.held.leftTableUID = 0
    if (tableId) SendSociaty.__cs__p_sociaty_dinner_table_join({ tableId })
  }

  sitAt(table: PTCL_T_Sociaty_Dinner_Table | undefined): void {
    this.held.tableInfo = table?.baseInfo.tableUID ? VoUnionFeastTableData.of(table, this.config) : undefined
    if (this.tableInfo) this.held.leftTableUID = 0
    this.event('UNION_FEAST_STATE_CHANGE')
  }
}
