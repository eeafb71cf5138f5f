import { PanelControl } from '@/common/scene/PanelControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewSelectMatch } from '@/guicode/viewuicode/game_match'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { ask } from '@/modules/alert/ask'
import { expectBattle } from '@/modules/battle/enterBattle'
import { openChampionship } from '@/modules/championship/panel/championshipItem'
import { openFightLog } from '@/modules/fightlog/fightLogWays'
import { openSeasonChallenge } from '@/modules/homepage/season/seasonWays'
import { VOSeasonChallengeControl } from '@/modules/homepage/vos/VOSeasonChallengeControl'
import { VOSeasonControl } from '@/modules/homepage/vos/VOSeasonControl'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { inviteViewers } from '@/modules/live/inviteViewers'
import { LiveControl } from '@/modules/live/LiveControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import { SeasonTableData } from '@/staticdata/leagues'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { paidBattlesLeft, today } from '../cooperation/coopDay'
import { hasBattles, mayCooperate, whyNoSweep } from '../cooperation/mayCooperate'
import { RewardMultiple } from '../cooperation/RewardMultiple'
import { ownHeroes } from '../ownHeroes'
import { fetchRoomMenu, mayPlayWithFriends, openRoomMenu } from '../panel_room/roomWays'
import { matchScenes } from '../scenes'
import { showBattleSpeed } from './battleSpeed'
import { isEncouragementLeft } from './encourage'
import { MatchingControl } from './MatchingControl'
import { openMopUp, showRoundRewards, showSpeedUp, showTeam } from './matchParts'

/** Between the versus button and the search. Its other form does the same for co-op, in short. */
export class SelectMatchControl extends PanelControl<UI_ViewSelectMatch> {
  static readonly getInstance = single(() => new SelectMatchControl(UI_ViewSelectMatch, matchScenes.select))

  private m_showType = 0

  showScene(showType: number): void {
    this.m_showType = showType
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const buttons = view.m_panel_button
    buttons.m_btn_quick.onClick(this, this.checkDailyTimes)
    buttons.m_btn_friend.onClick(this, this.playWithFriend)
    buttons.m_btn_live.onClick(this, () => inviteViewers())
    buttons.m_btn_mop_up.onClick(this, openMopUp)
    view.m_btn_season_challenge.onClick(this, openSeasonChallenge)
    view.m_btn_log.onClick(this, () => openFightLog())
    view.m_btn_championship.onClick(this, openChampionship)
    view.m_btn_encourage.onClick(this, () =>
      watchAd(VideoPlace.encouragement, () => SendRole.__cs__p_role_addencouragenum({})),
    )
    this.redPoint(view.m_btn_season_challenge, () =>
      VOSeasonChallengeControl.getInstance().getSeasonChallengeAllRedPoint(),
    )
  }

  override updateOnShow(): void {
    // While the player reads.
    expectBattle(ownHeroes())
    fetchRoomMenu()
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE', 'INFORMATION_CHANGE', 'CLIENT_DATA_CHANGE')
    this.watch(VOActivityControl.getInstance(), 'event_activity_change')
  }

  protected override draw(): void {
    const { view, isVersus } = this
    view.c_match_type.pageIf('versus', isVersus)
    view.m_panel_button.m_btn_mop_up.visible = !isVersus
    view.m_panel_button.m_btn_mop_up.grayed = !!whyNoSweep()
    view.m_panel_button.m_btn_quick.grayed = view.m_panel_button.m_btn_friend.grayed =
      !isVersus && !hasBattles()
    // Viewers are asked to co-op from here too: its own form has no room for a fourth button.
    view.m_panel_button.m_btn_live.visible = isVersus && LiveControl.getInstance().getIsLiveing()
    showTeam(view.m_item_hero_list)
    this.refreshSeasonChallengeBtn()
    if (!isVersus) {
      showRoundRewards(this, view.m_panel_firstWin)
      showSpeedUp(view.m_panel_speedup)
      const { rewards, cost } = RewardMultiple.getInstance()
      view.m_txt_rewards.text = cost
        ? word('coop_rewards_bought', rewards, cost)
        : word('coop_rewards_left', paidBattlesLeft())
      view.c_encourage.page = 'nothing'
      this.closeUp(false)
      return
    }
    const rewarded = Math.max(0, setting('daily_battle_reward_times') - today().dailyBattleTimes)
    const hasRoom = VOTimeLockBoxControl.getInstance().freeSlots > 0
    view.m_txt_rewards.text = word(hasRoom ? 'versus_rewards_left' : 'versus_rewards_without_chest', rewarded)
    const isOffered = isEncouragementLeft() && VideoAdControl.getInstance().isOffered
    view.c_encourage.page = today().encourageNum ? 'in force' : isOffered ? 'offered' : 'nothing'
    showBattleSpeed(view.m_item_battleSpeed)
    this.closeUp(view.m_item_battleSpeed.c_is_has_battleSpeed.page !== 'shown')
  }

  /** Where no speed is offered, its line leaves no gap. */
  private closeUp(isWithoutSpeed: boolean): void {
    const { view } = this
    view.c_speed.pageIf('hidden', isWithoutSpeed)
    view.height = view.designHeight - (isWithoutSpeed ? view.m_item_battleSpeed.height : 0)
    DisplayUtils.centerGObjectByStage(view)
  }

  private get isVersus(): boolean {
    return this.m_showType === TypeMatching.MATCH_TYPE_BATTLE
  }

  private refreshSeasonChallengeBtn(): void {
    const { view } = this
    const challenge = VOSeasonChallengeControl.getInstance()
    const season = VOSeasonControl.getInstance().m_currentSeasonData
    const isShown = this.isVersus && challenge.isOpen && season
    view.c_challenge.pageIf('season challenge', isShown)
    if (!isShown) return
    view.m_btn_season_challenge.visible = !PageGlobals.getIOSShieldingRecharge()
    const { m_chalTaskRewardNum: won, m_chalTaskNum: all } = challenge
    Object.assign(view.m_pro_honour, { max: all, value: won, title: `${won}/${all}` })
    view.m_loader_season_title.url = SeasonTableData.getData(season.seasonID)?.nameUrl ?? ''
    view.m_txt_season_desc.text = word(challenge.tableData?.info_word).split('<br>')[0]
    this.countdown(view.m_txt_season_time, season.seasonEndTime, {
      word: 'coop_ends_in',
      ended: () => view.c_challenge.pageIf('hidden', true),
    })
  }

  /** Past the day's rewarded battles one may still play. Whoever has a bonus for the next win need not be asked. */
  private checkDailyTimes(): void {
    const { dailyBattleTimes: played, encourageNum } = today()
    if (!this.isVersus || encourageNum || played < setting('daily_battle_reward_times')) this.search()
    else ask(word('match_view_max_times_tips', played), 'playOn', () => this.search())
  }

  private mayPlay(): boolean {
    return this.isVersus || mayCooperate()
  }

  private search(): void {
    if (!this.mayPlay()) return
    this.hideScene()
    MatchingControl.getInstance().showScene(this.m_showType)
  }

  private playWithFriend(): void {
    if (!mayPlayWithFriends() || !this.mayPlay()) return
    const { speedup, battleSpeedup } = MeControl.getInstance().voRole
    this.hideScene()
    openRoomMenu(this.m_showType, this.isVersus ? battleSpeedup : Number(speedup))
  }
}
