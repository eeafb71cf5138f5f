/*
 * Draws the league's page from the season that the server last sent, and leads from it into a
 * match. A sync brings a new season, after which the ranking is asked for, and in the rest phase
 * the hall of fame as well. Which team is shown follows from the player's choice and the locks,
 * and the same team is handed to the match search. Countdowns drive the page between syncs: the
 * end of a phase asks the server again, while a turn of the day's match window is handled here.
 */
import { serverSeconds } from '@/common/time/serverClock'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewForeverResoundMain } from '@/guicode/viewuicode/game_union_war'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import {
  pickGems,
  pickTeams,
  type TeamsChoice,
  type VoCommonHeroTeamData,
} from '@/modules/common_choose_hero/pickers'
import { teamOf } from '@/modules/common_choose_hero/TeamPicker'
import { dressAvatar } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { rankedOutfit } from '@/modules/game_setting/panel_rank/rankedPlayer'
import { HallOfFameRequestControl } from '@/modules/game_setting/panel_rank/vos/HallOfFameRequestControl'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { showBattleSpeed } from '@/modules/gameMatch/panel_matching/battleSpeed'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { showTeamButtons, watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { showPartnerOfDrop } from '@/modules/playassemble/kit/showPartnerDrop'
import { ForeverResoundSeasonTableDataUtils } from '@/modules/utils/scores'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { showBar } from '../showGuild'
import { showGuildTeam } from '../showGuildTeam'
import { ForeverLogInfoControl } from './forever_resound_log/ForeverLogInfoControl'
import { ForeverPrizeRewardControl } from './forever_resound_prize/ForeverPrizeRewardControl'
import { ForeverRankPrizeControl } from './forever_resound_prize/ForeverRankPrizeControl'
import { ForeverUnionRankControl } from './forever_resound_rank/ForeverUnionRankControl'
import { LeaguePanel } from './LeaguePanel'
import { hourOfDay, LEAGUE_RANK, LEAGUE_RULES, Phase, windowOf } from './leagueRules'
import { guildLeagueScenes } from './scenes'
import type { VOForeverResoundSynData as Season } from './VOForeverResoundSynData'

const fightType = FightType.foreverResound
const SHOW_TYPE = TypeMatching.MATCH_TYPE_UNION_FOREVER_RESOUND
/**
 * Picked by the season's state less one, so the order must follow the phases, which count from 1.
 */
const PHASE_WORDS = ['txt_forever_sign', 'txt_forever_fight', 'txt_forever_end', 'txt_forever_rest'] as const
const HALL_FIGURES = 5
/** The server must be sure to have seen the phase end. */
const SLACK_SECONDS = 1

/** The league's page: the season, the teams, and the way into a match. */
export class ForeverResoundMainControl extends LeaguePanel<UI_ViewForeverResoundMain> {
  static readonly getInstance = single(
    () => new ForeverResoundMainControl(UI_ViewForeverResoundMain, guildLeagueScenes.main),
  )

  private readonly hall = HallOfFameRequestControl.getInstance()
  /** 0 until the player has chosen. */
  private m_choose_team_pos = 0

  /**
   * Given to the pickers for heroes and gems. It reads the teams through a function, so that they
   * see the present ones after each sync, and none once the page has left the stage.
   */
  private readonly choice: TeamsChoice = {
    fightType,
    // With this page the pickers over it close, too.
    teams: () => (this.isOnStage ? this.teams : []),
    changes: [
      [this.league, 'LEAGUE_SYNCED'],
      [this.league, 'LEAGUE_OVER'],
      [this.guilds, 'UNION_LOST'],
    ],
    sendTeams: teams => this.league.requestForeverTeamUp(teams),
    sendGems: gems => this.league.requestForeverGemUp(gems),
  }

  /**
   * Empty until the first season has come.
   */
  private get teams(): readonly VoCommonHeroTeamData[] {
    return this.league.serverData?.m_team ?? []
  }

  /**
   * The chosen team if it still exists, else the first that isn't locked, else the first of all.
   * With position 0 nothing is chosen, so teams 1 (locked) and 2 (free) give team 2. Undefined
   * only when there are no teams.
   */
  private get team(): VoCommonHeroTeamData | undefined {
    const { teams } = this
    return (
      teams.find(({ teamPostion }) => teamPostion === this.m_choose_team_pos) ??
      teams.find(({ locked }) => !locked) ??
      teams[0]
    )
  }

  /**
   * 0 stands for no team, the same value that means no choice in `m_choose_team_pos`.
   */
  get curTeamPostion(): number {
    return this.team?.teamPostion ?? 0
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_help.onClick(this, () => openRules(LEAGUE_RULES))
    view.m_btn_log.onClick(this, () => ForeverLogInfoControl.getInstance().scene.showScene())
    view.m_btn_prize.onClick(this, () => ForeverPrizeRewardControl.getInstance().scene.showScene())
    view.m_btn_reward.onClick(this, () => ForeverRankPrizeControl.getInstance().scene.showScene())
    view.m_btn_rank.onClick(this, this.__on_btn_rank_clickHandler)
    view.m_btn_match.onClick(this, this.__on_btn_match_clickHandler)
    // A function, so that the search gets the team shown when it asks and not the one at the time
    // of setting this up.
    matchHooks.params[SHOW_TYPE] = () => [this.curTeamPostion]
  }

  override updateOnShow(): void {
    // Heard before the page closes for the same reason.
    this.hear(this.guilds, 'UNION_LOST', this.endSearch)
    super.updateOnShow()
    watchHeroes(this)
    this.watch(this.hall, 'HALL_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.hear(this.league, 'LEAGUE_SYNCED', this.beforeRequeseMsg)
    this.hear(this.league, 'LEAGUE_NEWS', this.playLogAnimontion)
    // A choice lasts for one showing of the page; the next one starts again from the first free
    // team.
    this.m_choose_team_pos = 0
    this.view.m_txt_log.text = ''
    // The season changes only with the server's replies, so the page keeps asking while it is
    // shown.
    this.keepFresh(() => this.league.__refresh_synData_request())
  }

  protected override draw(): void {
    const { view, league } = this
    const season = league.serverData
    // Nothing can be drawn before the first sync, and the methods called below rely on a season
    // being there.
    if (!season) return
    view.m_txt_title.text = word('union_forever_title', season.m_foreverTab.id)
    const { m_unionScore: points } = league
    // Undefined means that there is no guild score. The player's own score is then left blank as
    // well, while a score of 0 is shown as 0.
    view.m_txt_union_score.text = points ?? ''
    view.m_txt_me_score.text = points === undefined ? '' : league.myUnionRankInfo.score
    view.c_state.pageIf('hall of fame', season.m_state === Phase.rest)
    showBattleSpeed(view.m_item_battleSpeed, !season.isPlayedOut)
    // Once all matches are played the partner to be won is no longer shown; 0 takes the place of
    // its id.
    showPartnerOfDrop(view.m_item_partner, season.isPlayedOut ? 0 : season.m_foreverTab.winCompanion)
    this.refreshTitleProgressBar(season)
    this.refreshItemRoleInfo(season)
    this.refreshFightDuringCDTime(season)
    this.refreshTeamData()
    view.m_btn_match.grayed = !!this.refusal
    if (season.m_state === Phase.rest) this.drawHall(season)
  }

  /** What depends on the season's state. */
  private beforeRequeseMsg(): void {
    // Runs after each sync, because both requests depend on the season being known; the hall is
    // asked for only in the phase that shows it.
    this.league.requestForeverRankList()
    if (this.league.serverData?.m_state === Phase.rest) this.hall.requestHallOfFameRankData()
  }

  private refreshTitleProgressBar(season: Season): void {
    const { view } = this
    const { m_state, m_isSigned, m_begingTime, m_endTime } = season
    // A guild that hasn't signed up counts as having reached nothing, so all three bars stay empty
    // whatever the phase.
    const reached = m_isSigned ? m_state : 0
    // The part of the present phase that has passed: from 1000 to 2000, at 1250, it is 0.25 and
    // the bar stands at 25.
    const share = (serverSeconds() - m_begingTime) / (m_endTime - m_begingTime)
    // Bars before the present phase are full, its own shows the share, and later ones are empty.
    // With `reached` at 2 that gives 100, the share and 0; at 4 all three are full.
    for (const [before, bar] of [view.m_pro_bar_1, view.m_pro_bar_2, view.m_pro_bar_3].entries()) {
      const isNow = before + 1 === reached
      const day = isNow && reached === Phase.fight ? word('union_forever_day', season.fightDuringDay) : ''
      showBar(bar, 100 * (isNow ? share : Number(before < reached)), 100, day)
    }
    // One second is added before the server is asked for the next phase, since a request at the
    // very end could still bring back the old one.
    this.countdown(view.m_txt_time_num, m_endTime + SLACK_SECONDS, {
      format: left => word(PHASE_WORDS[m_state - 1]) + TimeUtils.formaterTwoUnit(left),
      ended: () => this.league.__refresh_synData_request(),
    })
  }

  private refreshItemRoleInfo(season: Season): void {
    const { m_state, m_isSigned, m_endTime, isOverToday } = season
    const { m_txt_info: text, m_item_role: figure } = this.view
    const isWaiting = m_isSigned && m_state === Phase.signUp
    dressAvatar(figure, VORoleClosetControl.getInstance().curShowEquipment)
    // Only a signed guild that waits for the fights has a time to count down to. In other cases
    // the target is undefined, and the lines after this write the text where there is one.
    this.countdown(text, isWaiting ? m_endTime : undefined, {
      word: 'union_forever_signed',
      format: left => TimeUtils.formater8(left),
    })
    // Comes first, because a guild that hasn't signed up gets this text in any phase.
    if (!m_isSigned) text.text = word('union_forever_no_sign')
    else if (m_state === Phase.fight)
      text.text = isOverToday ? '' : word('union_forever_match_times', season.playableMatches)
    else if (m_state === Phase.settlement) text.text = word('txt_union_forever_settlement_during_time')
  }

  private refreshFightDuringCDTime(season: Season): void {
    const { view } = this
    const { m_state, isOverToday, isLastDay, isWindowOpen } = season
    const { matchBegin, matchEnd } = windowOf(season.m_foreverTab, serverSeconds())
    // True while the day still has a window to wait for or to play in.
    const isToCome = m_state === Phase.fight && !isOverToday
    const lead = word(
      isWindowOpen ? 'txt_union_forever_fight_in_match_time' : 'txt_union_forever_fight_match_time',
    )
    view.c_fight_time.pageIf('open', isWindowOpen)
    // Counts to the window's end while it is open and to its beginning before that. With a window
    // from 1000 to 1600 it shows 200 seconds at 800, and 400 at 1200.
    this.countdown(
      view.m_txt_fight_time,
      isToCome ? () => (isWindowOpen ? matchEnd : matchBegin) - serverSeconds() : undefined,
      {
        format: left => lead + TimeUtils.formaterTwoUnit(left),
        ended: () => this.windowTurned(),
      },
    )
    // Outside the fight phase there is no text, and with a window to come the countdown writes it.
    // What remains is a fight day that is over: either the last one, or one with another day after
    // it.
    if (m_state !== Phase.fight || isToCome) return
    view.m_txt_fight_time.text = word(
      isLastDay ? 'union_forever_matches_over' : 'txt_union_forever_fight_refresh_time',
    )
  }

  /**
   * Called at the window's beginning as well as at its end. Only a closed window stops the search;
   * the redraw then sets the countdown to its next target and renews the match button.
   */
  private windowTurned(): void {
    if (!this.league.serverData?.isWindowOpen) this.endSearch()
    this.redraw()
  }

  /**
   * The search panel is closed through its own handler, and only when it is on stage, so that this
   * may be called at any time.
   */
  private endSearch(): void {
    const matching = MatchingControl.getInstance()
    if (matching.isOnStage) matching.__close_clickHandler()
  }

  /**
   * `shown` is taken once here, so the buttons, the team view and the edit actions all work on the
   * same team, even if the getter would give another one later.
   */
  private refreshTeamData(): void {
    const { view, choice, team: shown } = this
    if (!shown) return
    // After the last match there is nothing to prepare for.
    const isPlayedOut = this.league.serverData?.isPlayedOut
    view.m_list_buttons.visible = !isPlayedOut
    showTeamButtons(view.m_list_buttons, teamOf(fightType, shown))
    showGuildTeam(view.m_item_team, {
      fightType,
      teams: this.teams,
      shown,
      isPlayedOut,
      // Only the position is kept. The redraw finds the team by it, so a sync that replaces the
      // team objects doesn't lose the choice.
      choose: position => {
        this.m_choose_team_pos = position
        this.redraw()
      },
      edit: () => pickTeams(choice, shown.teamPostion),
      editGem: () => pickGems(choice, shown.teamPostion),
    })
  }

  private drawHall({ m_foreverTab }: Season): void {
    const { view } = this
    // The hall's data comes by its own request and may not be here yet; the list is then empty
    // until `HALL_CHANGE`. At most five entries are shown.
    const best = Object.values(this.hall.serverData[LEAGUE_RANK]?.playerMap ?? {}).slice(0, HALL_FIGURES)
    const next = ForeverResoundSeasonTableDataUtils.getForeverNextSeasonID(m_foreverTab.id)
    // Without a next season there is no time to count down to.
    this.countdown(view.m_txt_next_time, next?.beginTime, { word: 'union_forever_next_season' })
    view.m_list_hall.fill(best, (row, { role, score }) => {
      // An entry may lack its player: the names are then blank, but the score is still shown.
      dressAvatar(row.m_item_role, role && rankedOutfit(role))
      row.m_txt_name.text = role?.nickname ?? ''
      row.m_txt_sociaty.text = role?.sociatyname ?? ''
      row.m_txt_score.text = score
    })
  }

  /**
   * News of the league also asks for the ranking again, as the scores may have moved with it.
   */
  private playLogAnimontion(text: string): void {
    this.view.m_txt_log.text = text
    this.view.t_play_log.play()
    this.league.requestForeverRankList()
  }

  /** Why the shown team can't begin a match now. */
  private get refusal(): WordKey | undefined {
    // The order decides which reason the player reads: first the window, then the matches left,
    // then the lock, and last the heroes. A single empty place is enough to refuse, so a team of
    // two heroes and one undefined can't begin.
    const { team } = this
    const season = this.league.serverData
    if (!season?.isWindowOpen) return 'union_forever_no_can_fight_time'
    if (!season.m_matchTimes) return 'union_forever_war_match_not_enough'
    if (team?.locked) return 'union_forever_war_cur_team_is_locked'
    return !team || team.heros.includes(undefined)
      ? 'union_forever_war_match_team_heros_not_enough'
      : undefined
  }

  /**
   * The refusal is worked out at the click. The window may have closed since the button was last
   * drawn, and the search must not begin then.
   */
  private __on_btn_match_clickHandler(): void {
    if (this.refusal) hint(this.refusal)
    else MatchingControl.getInstance().showScene(SHOW_TYPE)
  }

  private __on_btn_rank_clickHandler(): void {
    // During the settlement phase the ranking is held back once the balancing hour has passed. At
    // that very second, and before it, the ranking still opens, as it does in the other phases.
    const season = this.league.serverData
    const now = serverSeconds()
    if (season?.m_state === Phase.settlement && now > hourOfDay(now, season.m_foreverTab.balanceBeginTime))
      hint('forever_resound_balance_begin_time')
    else ForeverUnionRankControl.getInstance().scene.showScene()
  }
}
