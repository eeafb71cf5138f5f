import { secondsUntil, untilMidnight } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { type LadderStep, ladderOf, StepState } from '@/modules/leagues/winLadder'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { PTCL_S_Activity_GetGoldenLeagueData } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { GoldenLeagueRewardTableDataUtils } from '@/modules/utils/leagues'
import { setting } from '@/modules/utils/setting'
import { GoldenLeagueTableData } from '@/staticdata/leagues'
import { DAY_SECONDS, onDay } from '@/utils/localDay'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'

const PLAYING_STAGE = 2
const CountdownTo = {
  opening: 'goldLeague_word_15',
  close: 'goldLeague_word_16',
  end: 'goldLeague_word_6',
} as const

/** The gold league as the server has told it last, its gate and its times. */
export class VOGoldLeagueControl extends Dispatcher<
  'GOLD_LEAGUE_CHANGE' | 'GOLD_LEAGUE_OVER' | 'STEP_TAKEN'
> {
  static readonly getInstance = single(() => new VOGoldLeagueControl())

  private readonly role = perRole(() => ({
    data: new PTCL_S_Activity_GetGoldenLeagueData(),
    m_showGoldenLeague: false,
  }))

  updateGoldLeagueData(data: PTCL_S_Activity_GetGoldenLeagueData): void {
    this.role.data = data
    this.event('GOLD_LEAGUE_CHANGE')
  }

  /** Its `activityID` is 0 until the first data have come. */
  getGoldLeagueServerData(): PTCL_S_Activity_GetGoldenLeagueData {
    return this.role.data
  }

  get activityInfo(): VOActivityInfo | undefined {
    return VOActivityControl.getInstance().getVOActivityInfo(this.role.data.activityID)
  }

  get goldLeagueTableData(): GoldenLeagueTableData | undefined {
    return GoldenLeagueTableData.getData(this.role.data.activityID)
  }

  get rewardsData(): LadderStep[] {
    const { activityID, winNum, prize } = this.role.data
    const rows = GoldenLeagueRewardTableDataUtils.getGoldLeagueRewardListByActivityID(activityID)
    return ladderOf(rows, winNum, wins => prize.getObj(wins)?.isReceive)
  }

  /** For the day's first victory, and for so many of them. */
  get duePrizes(): Drop[] {
    if (!this.checkEnterBtnOpen()) return []
    const firstWin = {
      state: this.role.data.dayFirstSuccessState,
      prize: this.goldLeagueTableData?.dayPrize ?? [],
    }
    return [firstWin, ...this.rewardsData].flatMap(({ state, prize }) =>
      state === StepState.earned ? prize : [],
    )
  }

  // --- around a match ---

  get oldScore(): number {
    return game.clientData(ClientSlot.goldLeagueScore)
  }

  /** For the end screen, also after a reload. */
  noteScore(): void {
    game.setClientData(ClientSlot.goldLeagueScore, this.role.data.score)
  }

  /** On from the league's battle until the player is back from it. */
  get m_showGoldenLeague(): boolean {
    return this.role.m_showGoldenLeague
  }
  set m_showGoldenLeague(isOn: boolean) {
    this.role.m_showGoldenLeague = isOn
  }

  // --- gates ---

  /** The trophies at which it opens; nothing while it has no activity. */
  get openingScore(): number | undefined {
    return this.activityInfo?.m_activityTableData.param1
  }

  /** Outside its hours: when they begin and end. */
  get closedBetween(): readonly [from: number, to: number] | undefined {
    const { param4 = 0, param5 = 0 } = this.activityInfo?.m_activityTableData ?? {}
    return TimeUtils.getStatusIsClosed(param4, param5) ? [param4, param5] : undefined
  }

  get isUnlocked(): boolean {
    return NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.goldLeague)
  }

  checkEnterBtnOpen(): boolean {
    return this.getGoldLeagueLeftTime() > 0 && (this.isUnlocked || this.role.data.isOpen)
  }

  checkCanMatch(): boolean {
    if (this.refusal) hint(...this.refusal)
    return !!this.activityInfo && !!this.goldLeagueTableData && !this.refusal
  }

  /** Why no match can begin now; empty if one can. */
  get whyNoMatch(): string {
    return this.refusal ? word(...this.refusal) : ''
  }

  getDisableHeroList(): readonly number[] {
    return this.activityInfo?.m_activityTableData.paramVec1 ?? []
  }

  checkCurrentHeroForbidByID(heroId: number): boolean {
    return this.getDisableHeroList().includes(heroId)
  }

  checkTeamHasDisableHero(): VOItemHero[] {
    return VOItemControl.getInstance()
      .getDefaultHeros()
      .filter(({ id }) => this.checkCurrentHeroForbidByID(id))
  }

  /** The next midnight is also the league's end. */
  private get isLastDay(): boolean {
    return this.getGoldLeagueLeftTime() <= untilMidnight()
  }

  private get refusal(): Parameters<typeof hint> | undefined {
    const { activityInfo: activity, goldLeagueTableData: limits, isLastDay } = this
    if (!activity || !limits) return undefined
    const { stage, isOpen, dayMatchNum, dayFailNum } = this.role.data
    const { param1, param4, param5 } = activity.m_activityTableData
    const ageInDays = -secondsUntil(TimeUtils.roleCreatTime()) / DAY_SECONDS
    if (MeControl.getInstance().voRole.maxScore < param1) return ['goldLeague_word_17', param1]
    if (stage !== PLAYING_STAGE && !isOpen) return ['goldLeague_word_8']
    if (stage !== PLAYING_STAGE || !activity.m_bBegin || TimeUtils.getStatusIsClosed(param4, param5))
      return ['goldLeague_word_9', param4, param5]
    if (dayMatchNum >= limits.dayMaxMatchNum)
      return [isLastDay ? 'goldLeague_last_match' : 'goldLeague_word_19']
    if (dayFailNum >= limits.dayMaxFailNum)
      return [isLastDay ? 'goldLeague_last_defeat' : 'goldLeague_word_20']
    if (this.checkTeamHasDisableHero().length) return ['goldLeague_word_7']
    const leastAge = setting('golden_league_create_role_time_distance_day')
    return leastAge > 0 && ageInDays < leastAge ? ['goldLeague_word_21'] : undefined
  }

  // --- times, in seconds from now ---

  getGoldLeagueLeftTime(): number {
    return this.activityInfo?.m_bBegin ? this.activityInfo.leftSeconds : 0
  }

  /** The days of its matches have come. */
  getStateIsOpen(): boolean {
    const left = this.getGoldLeagueLeftTime()
    return left > 0 && left <= this.activityInfo!.m_activityTableData.param2 * DAY_SECONDS
  }

  /** Until the hours open on the first day of matches, or until that day begins. */
  getGoldenLeagueOpenTime(atMidnight = false): number {
    const { activityInfo: activity } = this
    if (!activity) return 0
    const { param2: days, param4: hour } = activity.m_activityTableData
    const first = onDay((activity.endTime - 1) * 1000, 1 - days, atMidnight ? 0 : hour)
    return secondsUntil(first / 1000)
  }

  /** Until then the ranking of the league before is shown. */
  get secondsToOwnRanking(): number {
    return this.getGoldenLeagueOpenTime(setting('goldenleague_rank_refresh_time') === 0)
  }

  get rankType(): number {
    const own = this.activityInfo?.m_activityTableData.param8
    return own && this.secondsToOwnRanking <= 0
      ? own
      : Enum_RANKLIST_TYPE.RANKLIST_TYPE_ACTIVITY_GOLDENLEAGUEHISTORY
  }

  /** What the league's clocks count down to now, by its word. */
  get countdown(): { readonly state: WordKey; readonly seconds: number } {
    const left = this.getGoldLeagueLeftTime()
    if (left <= 0) return { state: CountdownTo.end, seconds: 0 }
    if (!this.getStateIsOpen()) return { state: CountdownTo.opening, seconds: this.getGoldenLeagueOpenTime() }
    const toClose = this.secondsToClose
    if (toClose) return { state: toClose < left ? CountdownTo.close : CountdownTo.end, seconds: toClose }
    const toOpening = TimeUtils.getDistanceOpenTime(this.activityInfo!.m_activityTableData.param4)
    return toOpening < left
      ? { state: CountdownTo.opening, seconds: toOpening }
      : { state: CountdownTo.end, seconds: left }
  }

  /** Until the day's matches end, or the league where they go on all day; 0 while there are none. */
  get secondsToClose(): number {
    const { param4 = 0, param5 = 0 } = this.activityInfo?.m_activityTableData ?? {}
    if (!this.getStateIsOpen() || TimeUtils.getStatusIsClosed(param4, param5)) return 0
    const left = this.getGoldLeagueLeftTime()
    const isAllDay = param5 - param4 === 24
    return isAllDay ? left : Math.min(left, TimeUtils.getDistanceClosedTime(param5 % 24))
  }

  /** In words: to what, and for how long. */
  get countdownWords(): readonly [to: string, time: string] {
    const { state, seconds } = this.countdown
    return seconds > 0 ? [word(state), TimeUtils.formaterTwoUnit(seconds)] : [word('goldLeague_word_12'), '']
  }

  get countdownText(): string {
    return this.countdownWords.join('')
  }
}
