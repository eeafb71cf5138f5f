import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import {
  type PTCL_S_Role_ForeverResoundSync,
  type PTCL_S_Sociaty_ForeverResoundLog,
  type PTCL_S_Sociaty_ForeverResoundRankList,
  type PTCL_T_ForeverResound_Log,
  type PTCL_T_ForeverResound_Rank,
  RecieveSociaty,
  SendSociaty,
} from '@/modules/protocol/sociaty'
import { ForeverResoundSeasonTableDataUtils } from '@/modules/utils/scores'
import { HashMap } from '@/utils/HashMap'
import { LogUtils } from '@/utils/LogUtils'
import { placeAmong } from '@/utils/placeAmong'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { UnionTabControl } from '../UnionTabControl'
import { perGuild } from '../vo/perGuild'
import { VOUnionControl } from '../vo/VOUnionControl'
import { LeagueRefusal, LogOf, Phase } from './leagueRules'
import { VOForeverResoundSynData } from './VOForeverResoundSynData'

type LeagueEvent =
  | 'LEAGUE_CHANGE'
  /** The season's state, with the teams. */
  | 'LEAGUE_SYNCED'
  /** No season runs, or the server has switched the league off. */
  | 'LEAGUE_OVER'
  /** With its text: a match that the server tells of by itself. */
  | 'LEAGUE_NEWS'

export const logText = (type: number, { params }: PTCL_T_ForeverResound_Log): string =>
  word(
    type === LogOf.guild ? 'union_forever_resound_log_info' : 'union_forever_resound_log_info_my',
    ...params.slice(0, 4),
  )

/** What the server has told of the guilds' league. It loads with the guild's page, and handles its own replies. */
export class VOForeverResoundControl extends Dispatcher<LeagueEvent> {
  static readonly getInstance = single(() => new VOForeverResoundControl().takeReplies())

  private readonly guilds = VOUnionControl.getInstance()
  private readonly held = perGuild(() => ({
    season: undefined as VOForeverResoundSynData | undefined,
    /** The server has said that no season runs. */
    isOver: false,
    members: [] as readonly PTCL_T_ForeverResound_Rank[],
    /** Of the guild; absent until the server has told it. */
    score: undefined as number | undefined,
    /** By type, as the server has sent them. */
    logs: [[], []] as PTCL_T_ForeverResound_Log[][],
    /** The types whose next reply is the whole log. */
    askedLogs: new Set<number>(),
  }))

  get serverData(): VOForeverResoundSynData | undefined {
    return this.held.season
  }

  get isOver(): boolean {
    return this.held.isOver
  }

  /** The best first. */
  get myUnionRankList(): readonly PTCL_T_ForeverResound_Rank[] {
    return this.held.members
  }

  get myUnionRankInfo(): { rankID: number; score: number } {
    const own = this.held.members.find(({ roleID }) => MeControl.getInstance().isMe(roleID))
    return { rankID: own ? this.placeOf(own) : 0, score: own?.score ?? 0 }
  }

  /** 0 without points, which bring no prize. */
  placeOf({ score }: PTCL_T_ForeverResound_Rank): number {
    const scores = this.held.members.map(member => member.score)
    return score && placeAmong(scores, score)
  }

  get m_unionScore(): number | undefined {
    return this.held.score
  }

  logOf(type: number): readonly PTCL_T_ForeverResound_Log[] {
    return this.held.logs[type]
  }

  __refresh_synData_request(): void {
    if (this.guilds.isMember) SendSociaty.__cs__p_role_foreverresoundsync({})
  }

  requestForeverRankList(): void {
    SendSociaty.__cs__p_sociaty_foreverresoundranklist({})
  }

  requestForeverLog(logType: number): void {
    this.held.askedLogs.add(logType)
    SendSociaty.__cs__p_sociaty_foreverresoundlog({ logType })
  }

  requestForeverTeamUp(teams: ReadonlyMap<number, number[]>): void {
    const recordOf = (ids: number[]) => ({ heros: HashMap.of(ids.map((id, at) => [at + 1, id])) })
    SendSociaty.__cs__p_role_foreverresounduphero({
      teams: HashMap.of([...teams].map(([position, ids]) => [position, recordOf(ids)])),
    })
  }

  requestForeverGemUp(gems: ReadonlyMap<number, RealItem | undefined>): void {
    SendSociaty.__cs__p_role_foreverresoundupgem({
      gems: HashMap.of(
        [...gems].map(([position, gem]) => [position, { gems: HashMap.of([[0, gem?.id ?? 0]]) }]),
      ),
    })
  }

  private requestUnionForeverSign({ m_state, m_isSigned, m_foreverTab }: VOForeverResoundSynData): void {
    const { joinTime } = this.guilds.sociatySynData
    const now = serverSeconds()
    const isTime = m_state < Phase.fight && m_foreverTab.beginTime <= now && now < m_foreverTab.fightTime
    if (
      isTime &&
      !m_isSigned &&
      joinTime &&
      joinTime <= now &&
      UnionTabControl.getInstance().isOpenUnionPanel
    )
      SendSociaty.__cs__p_role_foreverresoundsign({})
  }

  private takeReplies(): this {
    RecieveSociaty.handle({
      __sc__p_role_foreverresoundsync: reply => this.dealSynServerDataInfo(reply),
      __sc__p_role_foreverresoundsign: confirmed(),
      __sc__p_role_foreverresounduphero: confirmed('mythic_plus_battle_array_success_hero'),
      __sc__p_role_foreverresoundupgem: confirmed('mythic_plus_battle_array_success_gem'),
      __sc__p_sociaty_foreverresoundranklist: reply => this.responseMyUnionRankList(reply),
      __sc__p_sociaty_foreverresoundlog: reply => this.responseRankLog(reply),
    })
    this.guilds.on('CHANGE_UNION_BASICDATA', this, () => this.held.season || this.__refresh_synData_request())
    ZeroTimeRefreshControl.getInstance().on('ZERO_TIME_REFRESH', this, this.__refresh_synData_request)
    MeControl.getInstance().on('SWITCHES_CHANGE', this, this.followSwitch)
    return this
  }

  private followSwitch(): void {
    if (!MeControl.getInstance().gmOnOffMap.getObj(Enum_ONOFF_ID.ONOFF_ID_FUNC_FOREVER_RESOUND))
      this.event('LEAGUE_OVER')
  }

  private dealSynServerDataInfo({ errCode, data }: PTCL_S_Role_ForeverResoundSync): void {
    if (errCode) return void LogUtils.info('ForeverResoundSync', errCode)
    const row = ForeverResoundSeasonTableDataUtils.getForeverSeason(data.seasonId)
    this.held.isOver = !row
    if (row) {
      this.held.season = new VOForeverResoundSynData(data, row)
      this.requestUnionForeverSign(this.held.season)
    }
    this.event(row ? 'LEAGUE_SYNCED' : 'LEAGUE_OVER')
    UnionTabControl.getInstance().event('TAB_CHANGE')
  }

  private responseMyUnionRankList({
    errCode,
    rankList,
    totalScore,
  }: PTCL_S_Sociaty_ForeverResoundRankList): void {
    if (errCode && errCode !== LeagueRefusal.noGuild && errCode !== LeagueRefusal.notSigned) return
    Object.assign(this.held, { members: errCode ? [] : rankList, score: totalScore })
    this.event('LEAGUE_CHANGE')
  }

  private responseRankLog({ errCode, context, logList }: PTCL_S_Sociaty_ForeverResoundLog): void {
    if (errCode) return void LogUtils.info('ForeverResoundLog', context.logType, errCode)
    const { logs, askedLogs } = this.held
    const type = context.logType === LogOf.guild ? LogOf.guild : LogOf.own
    const isWhole = askedLogs.delete(type)
    logs[type] = isWhole ? [...logList] : [...logs[type], ...logList]
    this.event('LEAGUE_CHANGE')
    if (!isWhole && logList.length) this.event('LEAGUE_NEWS', logText(type, logList[0]))
  }
}
