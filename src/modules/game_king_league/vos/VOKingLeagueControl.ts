import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import { BattleMode } from '@/modules/activitys/vos/VOActivityInfo'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { VoHonourPrivilegeControl } from '@/modules/gameRole/vos/VoHonourPrivilegeControl'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { type Drop, HeroQuality } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { type LadderStep, ladderOf, StepState } from '@/modules/leagues/winLadder'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import {
  type PTCL_S_KingsLeague_GetHistoryData,
  PTCL_S_KingsLeague_GetKingsLeagueData,
  type PTCL_S_KingsLeague_GetPlayerRankInfo,
  PTCL_S_KingsLeague_LoginData,
  SendKingsLeague,
} from '@/modules/protocol/kingsleague'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { KingsLeagueTableDataUtils } from '@/modules/utils/leagues'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import {
  KingsLeagueGroupTableData,
  KingsLeagueSeasonTableData,
  KingsLeagueTableData,
  KingsLeagueWinPrizeTableData,
} from '@/staticdata/leagues'
import { LogUtils } from '@/utils/LogUtils'
import { HOUR_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { battleWindows, isWithin } from '../battleWindows'
import { DAN_TASKS, LAST_PLAIN_RULE, LeagueMode, LeagueRefusal, LeagueState, RankType } from '../leagueKinds'
import { isLastDay } from '../leagueTexts'

/** Every league settles for at least so long. */
const SETTLING_SECONDS = 7200

export type WinPrize = LadderStep & { readonly honorPrize: boolean }

export interface VOKingLeagueHistoryData {
  readonly season: KingsLeagueSeasonTableData
  /** Nothing for a season in which the player has not played. */
  readonly seasonlevel: number | undefined
}

const clock = ServerTimeControl.getInstance
const lastHoursEnd = (row: KingsLeagueTableData | undefined): number =>
  (row && battleWindows(row).at(-1)?.[1]) ?? 0

/** The king league as the server has told it last, and its two gates. */
export class VOKingLeagueControl extends Dispatcher<'kings_league_state_change' | 'KING_LEAGUE_CHANGE'> {
  static readonly getInstance = single(() => new VOKingLeagueControl())

  private readonly role = perRole(() => ({
    login: new PTCL_S_KingsLeague_LoginData(),
    data: new PTCL_S_KingsLeague_GetKingsLeagueData(),
    m_baseDataError: false,
    m_findMe: false,
    pages: new Map<number, PTCL_S_KingsLeague_GetPlayerRankInfo>(),
    historys: [] as VOKingLeagueHistoryData[],
    levelBefore: 0,
  }))

  // --- requests and replies ---

  requestGetKingLeagueData(): void {
    SendKingsLeague.__cs__p_kingsleague_getkingsleaguedata({})
  }

  /** With `findMe`, a player without a place in the world is looked for in their zone. */
  requestGetPlayerRankInfo(page: number, rankType: number, findMe = false): void {
    this.role.m_findMe = findMe
    SendKingsLeague.__cs__p_kingsleague_getplayerrankinfo({ page, rankType, findMe })
  }

  receiveKingLeagueLoginData(login: PTCL_S_KingsLeague_LoginData): void {
    if (login.errorcode) return void LogUtils.error(`14000007errorcode = ${login.errorcode}`)
    if (login.leagueid !== this.leagueId) this.role.pages.clear()
    VoHonourPrivilegeControl.getInstance().kingLeagueHeroMedal = login.heroMedal
    this.change({ login })
  }

  receiveKingsLeagueSendState(state: number): void {
    this.role.login.state = state
    this.event('kings_league_state_change')
    this.change({})
  }

  receiveGetKingLeagueData(data: PTCL_S_KingsLeague_GetKingsLeagueData): void {
    const { errrocode: code, leagueID } = data
    if (code === LeagueRefusal.over) hint('kings_league_txt_timestamp_end')
    else if (code === LeagueRefusal.noPlace || code === LeagueRefusal.empty)
      this.change({ m_baseDataError: true })
    else if (code) LogUtils.error(`14000001errorcode = ${code}`)
    else {
      if (leagueID > 0) this.role.login.leagueid = leagueID
      this.change({ data, m_baseDataError: false })
    }
  }

  receiveGetPlayerRankInfo(reply: PTCL_S_KingsLeague_GetPlayerRankInfo): void {
    const { errrocode: code, rankType, myRank } = reply
    if (code && code !== LeagueRefusal.empty) return void LogUtils.error(`14000005errorcode = ${code}`)
    this.role.pages.set(rankType, reply)
    if (!code && this.role.m_findMe && myRank <= 0 && rankType === RankType.world)
      this.requestGetPlayerRankInfo(1, RankType.zone)
    else this.change({})
  }

  receiveGetKingLeagueHistoryData({ errrocode: code, history }: PTCL_S_KingsLeague_GetHistoryData): void {
    if (code) return void LogUtils.error(`14000002errorcode = ${code}`)
    if (!this.leagueId) return
    const seasons = all(KingsLeagueSeasonTableData).filter(({ id }) => id <= this.seasonID)
    if (this.role.m_baseDataError) this.role.data.seasonLevel = history.getObj(this.seasonID) ?? 0
    this.change({ historys: seasons.map(season => ({ season, seasonlevel: history.getObj(season.id) })) })
  }

  private change(news: Partial<typeof this.role>): void {
    Object.assign(this.role, news)
    this.event('KING_LEAGUE_CHANGE')
  }

  // --- the record ---

  get serverData(): PTCL_S_KingsLeague_GetKingsLeagueData {
    return this.role.data
  }

  get leagueId(): number {
    return this.role.login.leagueid
  }

  get state(): number {
    return this.role.login.state
  }

  get tabledata(): KingsLeagueTableData | undefined {
    return KingsLeagueTableData.getData(this.leagueId)
  }

  get nextLeague(): KingsLeagueTableData | undefined {
    return KingsLeagueTableData.getData(this.leagueId + 1)
  }

  get seasonID(): number {
    return this.tabledata?.seasonID ?? 0
  }

  /** One of `BattleMode`. */
  get battleMode(): number {
    const { banpick = 0, battleArrayGroup = 0 } = this.tabledata ?? {}
    if (banpick > LAST_PLAIN_RULE) return BattleMode.banPick
    return battleArrayGroup > LAST_PLAIN_RULE ? BattleMode.arrayGroup : BattleMode.plain
  }

  /** Whether matches of that `BattleMode` are played with the league's own line-up. */
  playsAllStars(battleMode: number): boolean {
    return this.tabledata?.mode === LeagueMode.allStars && battleMode === BattleMode.plain
  }

  get zoneText(): string {
    const { roomGroup, roomID } = this.role.data
    const zone = this.role.m_baseDataError ? undefined : KingsLeagueGroupTableData.getData(roomGroup)
    return zone
      ? word('kings_league_txt_zone_id', word(zone.sign), roomID)
      : word('kings_league_txt_no_match')
  }

  get historys(): readonly VOKingLeagueHistoryData[] {
    return this.role.historys
  }

  /** The last page that has come of the zone's list, or of the world's. */
  pageOf(rankType: number): PTCL_S_KingsLeague_GetPlayerRankInfo | undefined {
    return this.role.pages.get(rankType)
  }

  /** The list that tells most of the player: one that they are on, the world's first. */
  get ownPage(): PTCL_S_KingsLeague_GetPlayerRankInfo | undefined {
    const pages = [RankType.world, RankType.zone]
      .flatMap(type => this.pageOf(type) ?? [])
      .filter(page => page.roleVec.length)
    return pages.find(({ myRank }) => myRank > 0) ?? pages[0]
  }

  get rewardlist(): WinPrize[] {
    const { winNum, prize } = this.role.data
    const rows = all(KingsLeagueWinPrizeTableData).map(row => ({ ...row, winNum: row.id }))
    return this.role.m_baseDataError ? [] : ladderOf(rows, winNum, wins => prize.containsKey(wins))
  }

  /** The first that has not been taken; or else the last. */
  get winPrize(): WinPrize | undefined {
    const { rewardlist } = this
    return rewardlist.find(({ state }) => state !== StepState.taken) ?? rewardlist.at(-1)
  }

  get receiveReward(): number {
    return this.rewardlist.filter(({ state }) => state === StepState.earned).length
  }

  /** All win prizes are taken, and a reset would bring them back. */
  get wantsReset(): boolean {
    const areAllTaken = this.winPrize?.state === StepState.taken
    return areAllTaken && this.role.data.resetNum > 0 && !this.checkTimeAndTeam()
  }

  get hasDanPrize(): boolean {
    return VOTaskControl.getInstance()
      .getTaskListByShowType(DAN_TASKS)
      .some(({ state }) => state === TaskState.finished)
  }

  get dueWinPrizes(): Drop[] {
    return this.rewardlist.flatMap(({ state, prize }) => (state === StepState.earned ? prize : []))
  }

  /** As they were when the last match was begun. */
  get scorelevel(): readonly [score: number, level: number] {
    return [game.clientData(ClientSlot.kingLeagueScore), this.role.levelBefore]
  }

  noteScorelevel(): void {
    game.setClientData(ClientSlot.kingLeagueScore, this.role.data.leagueScore)
    this.role.levelBefore = this.role.data.seasonLevel
  }

  /** After a reload within the match, which knows its level. The score is kept for the role. */
  restoreScorelevel(level: number): void {
    this.role.levelBefore = level
  }

  // --- gates ---

  checkEnterBtnOpen(): boolean {
    if (this.state === LeagueState.none) return false
    if (this.state === LeagueState.over && !this.nextLeague) {
      LogUtils.error(`no league after ${this.leagueId}`)
      return false
    }
    return this.isAdmitted
  }

  get isAdmitted(): boolean {
    return (
      clock().getPassDaysByZero(TimeUtils.roleCreatTime()) >= setting('kingleague_open_create_role') &&
      VOItemControl.getInstance().getHerosByQuality(HeroQuality.legend, 1).length >=
        setting('kingleague_open_heros') &&
      NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.kingLeague)
    )
  }

  /** Why no match may begin now; empty if one may. */
  checkCanMatch(): string {
    return (
      this.checkTimeAndTeam() || (this.isRunOver ? this.lackOfResets || word('kings_league_run_over') : '')
    )
  }

  /** Empty while there are some. The last day's are not followed by others. */
  get lackOfResets(): string {
    const { tabledata: row } = this
    if (!row || this.role.data.resetNum > 0) return ''
    return word(isLastDay(row) ? 'kings_league_txt_max_refresh' : 'kings_league_no_resets')
  }

  /** The player's last match of this league is over. */
  get isPlayedOut(): boolean {
    const { tabledata: row } = this
    const isUsedUp = this.role.data.matchNum <= 0 || (this.isRunOver && !!this.lackOfResets)
    const hasNoMatch = !!row && isLastDay(row) && isUsedUp
    return this.state === LeagueState.over || hasNoMatch
  }

  /** So many defeats end a run, until it is reset. */
  get isRunOver(): boolean {
    const most = this.tabledata?.failNum ?? 0
    return most > 0 && this.role.data.failNum >= most
  }

  /** Why neither a match nor a new run may begin now; empty if both may. */
  checkTimeAndTeam(): string {
    const { tabledata: row } = this
    if (!row) return ''
    const { heroMap, matchNum } = this.role.data
    const now = serverSeconds()
    const seasonsEnd = lastHoursEnd(KingsLeagueTableDataUtils.getKingsLeagueSeasonData(row.seasonID)?.at(-1))
    const isBeforeNext = now < (this.nextLeague?.beginTime ?? Number.POSITIVE_INFINITY)
    if (seasonsEnd > 0 && now >= seasonsEnd) return word('kings_league_txt_timestamp_end')
    if (now >= row.endTime && isBeforeNext) return word('kings_league_tip_close')
    if (now >= lastHoursEnd(row) && now < row.endTime - row.settleHour * HOUR_SECONDS)
      return word('kings_league_tip_settle')
    if (now >= row.endTime - SETTLING_SECONDS && isBeforeNext) return word('kings_league_tip_settle')
    if (!isWithin(battleWindows(row), now))
      return word('kings_league_tip_match_over', row.beginHour, row.endHour)
    if (heroMap.size < TEAM_SIZE) return word('kings_league_txt_empty_heros')
    return matchNum <= 0 ? word('kings_league_txt_match_max_num') : ''
  }
}
