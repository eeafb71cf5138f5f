/*
 * Shows the player's current key, its team and fight value, and opens the mode's other panels.
 * openScene notes a key whose team should open on top; once the panel is shown, updateOnShow
 * handles a changed key, a waiting extra prize and a rune change before it opens that team. draw
 * then reads key, season and team afresh from data and store, and showTimeLeft picks which
 * deadline the clock runs to. play checks stamina and match conditions before it leads to the room
 * or to the panel that locks the team.
 */
import { SceneControl } from '@/common/scene/SceneControl'
import { SceneId } from '@/common/scene/sceneKinds'
import { TypeMatching } from '@/consts/TypeMatching'
import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewMythicPlusMain } from '@/guicode/viewuicode/game_mythic_plus'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { mayRun, showPower, showRunCost } from '@/modules/game_breaktrough/main/showPower'
import { CreateMythicPlusRoomControl } from '@/modules/gameMatch/panel_room/CreateMythicPlusRoomControl'
import { JoinRoomControl } from '@/modules/gameMatch/panel_room/JoinRoomControl'
import { FightValueTipControl } from '@/modules/herocultivatemain/FightValueTipControl'
import { watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { showLegendGem } from '@/modules/items/showLegendGem'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { showTeam } from '@/modules/playassemble/kit/showTeam'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { MythicPlusCurrentAwardControl } from './award/MythicPlusCurrentAwardControl'
import { MythicPlusExchangeControl } from './exchange/MythicPlusExchangeControl'
import { MythicPlusGatePassControl } from './gatepass/MythicPlusGatePassControl'
import { MythicPlusKeyChangeControl } from './key/MythicPlusKeyChangeControl'
import { MythicPlusKeyOptionControl } from './key/MythicPlusKeyOptionControl'
import { MythicPanel } from './MythicPanel'
import { MythicPlusMainTipControl } from './main/MythicPlusMainTipControl'
import { MYTHIC_RULES } from './mythicRules'
import { MythicPlusPrivilegeControl } from './privilege/MythicPlusPrivilegeControl'
import { MythicPlusRankControl } from './rank/MythicPlusRankControl'
import { MythicPlusLockTeamControl } from './room/MythicPlusLockTeamControl'
import { mythicScenes } from './scenes'
import { MythicPlusTeamControl } from './team/MythicPlusTeamControl'
import { MythicPlusExtraPrizeControl } from './treasure/MythicPlusExtraPrizeControl'
import { MythicPlusTreasureControl } from './treasure/MythicPlusTreasureControl'
import { lookOfKey } from './vos/VOMythicPlusControl'

const FEED_SUBSCRIPTION = { sceneId: 2, contentIDs: ['CONTENT12413184258'] }

/** The player's key with its team, and the ways to all else of the mode. */
export class MythicPlusMainControl extends MythicPanel<UI_ViewMythicPlusMain> {
  static readonly getInstance = single(
    () => new MythicPlusMainControl(UI_ViewMythicPlusMain, mythicScenes.main),
  )

  /** The key whose team is to open over this panel. */
  private wantedTeam = 0

  /**
   * With the default of 0 no team is opened. A panel already on stage opens the team at once;
   * otherwise the key waits in wantedTeam until updateOnShow comes to it.
   */
  openScene(teamOfKey = 0): void {
    // The chat scene, if there is one, is hidden first so that it doesn't stay open alongside this
    // panel.
    SceneControl.getInstance()
      .scenes()
      .find(({ sceneId }) => sceneId === SceneId.chat)
      ?.hideScene()
    // Must be set before the scene is shown, since updateOnShow reads the field.
    this.wantedTeam = teamOfKey
    if (this.isOnStage) this.openWantedTeam()
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    // Pairs of button and panel. A panel that needs no arguments to open can be added here and
    // gets its click handler from the loop below.
    const ways = [
      [view.m_btn_key, MythicPlusKeyOptionControl],
      [view.m_btn_rank, MythicPlusRankControl],
      [view.m_btn_preview, MythicPlusCurrentAwardControl],
      [view.m_btn_treasure, MythicPlusTreasureControl],
      [view.m_btn_privilege, MythicPlusPrivilegeControl],
      [view.m_btn_exchange, MythicPlusExchangeControl],
      [view.m_btn_gatepass, MythicPlusGatePassControl],
    ] as const
    // getInstance is called inside the click handler, so binding the buttons doesn't itself ask
    // for the panels.
    for (const [button, control] of ways) button.onClick(this, () => control.getInstance().scene.showScene())
    // The position in this array is the type given to the tip panel: m_btn_buff is 0 and
    // m_btn_skill is 3. Changing the order changes which tip a button asks for.
    for (const [type, button] of [
      view.m_btn_buff,
      view.m_btn_task,
      view.m_btn_monster,
      view.m_btn_skill,
    ].entries())
      button.onClick(this, () => MythicPlusMainTipControl.getInstance().popScene(type, button))
    // currKey is read at the click and not at binding, as this method runs once while the key can
    // change later.
    for (const way of [view.m_btn_team, view.m_btn_setting, view.m_list_hero.m_click])
      way.onClick(this, () => MythicPlusTeamControl.getInstance().openScene(this.data.currKey))
    view.m_itemFightValue.onClick(this, () =>
      FightValueTipControl.getInstance().openScene(store.teamOf(this.data.currKey), view.m_itemFightValue),
    )
    view.m_btn_help.onClick(this, () => openRules(MYTHIC_RULES))
    view.m_btn_join.onClick(this, () =>
      JoinRoomControl.getInstance().showScene(TypeMatching.MATCH_TYPE_MYTHIC_PLUS),
    )
    // play is handed over unbound and works with this, so the panel has to be given as the first
    // argument.
    view.m_btn_play.onClick(this, this.play)
    this.redPoint(view.m_btn_treasure, () => this.data.dueTreasures.length)
    this.redPoint(view.m_btn_privilege, () => this.data.dueCardPrizes.length)
    // The shop and the pass work out their own red points, so those panels' instances are asked
    // even while they are closed.
    this.redPoint(view.m_btn_exchange, () => MythicPlusExchangeControl.getInstance().hasRedPoint)
    this.redPoint(view.m_btn_gatepass, () => MythicPlusGatePassControl.getInstance().refreshRedPoint())
  }

  override updateOnShow(): void {
    super.updateOnShow()
    const { data, store } = this
    // The key as it was remembered earlier. It is compared with the present one below to find out
    // whether the key has changed.
    const before = store.role.cacheKeyInfo
    // find stops at the first side with an entry, so max goes before min. If both wait, this
    // showing opens the max prize, and min has its turn at a later one.
    const waiting = (['max', 'min'] as const).find(side => data.lastWeekData[`${side}ExtraPrize`].length)
    watchHeroes(this)
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    // A difference in either level or key counts: key 3 at level 7 against key 3 at level 8 opens
    // the change panel with 3 and 7, the old values.
    if (before && (before.level !== data.keyLevel || before.key !== data.currKey))
      MythicPlusKeyChangeControl.getInstance().openScene(before.key, before.level)
    // Or else the next season's key would be taken for its outcome.
    else store.role.cacheKeyInfo = undefined
    if (waiting) MythicPlusExtraPrizeControl.getInstance().openScene(waiting)
    if (data.isRuneChange)
      AlertControl.getInstance().alertOnlyText(word('common_show_rune_change_tips'), AlertButtons.confirm)
    // Comes after the other panels and the alert have been asked for, so the wanted team is the
    // last of them to open.
    this.openWantedTeam()
    this.keepFresh(() => store.requestSyncMythicPlusData())
    if (browser.miniGameType() === MiniGame.toutiao)
      PlatformSdkControl.getInstance().requestTTFeedSubscribe(FEED_SUBSCRIPTION)
  }

  protected override draw(): void {
    const { view, data, store, season } = this
    const { name, icon, ground } = lookOfKey(data.currKey, data.keyLevel)
    const team = store.teamOf(data.currKey)
    const value = store.getFightValue(data.currKey)
    // Without a fight row the need is 0, and a fight value of 0 or more then doesn't count as too
    // low.
    const needed = data.fightRow?.needPower ?? 0
    view.m_loader_bg.url = ground
    view.m_loader_key.url = icon
    view.m_txt_key_name.text = name
    view.m_txt_level.text = word('mythic_plus_key_level', data.keyLevel)
    view.c_null.pageIf('resting', data.isResting)
    view.c_is_setting.pageIf('team shown', store.getCurrentKeyTeamUp())
    // After the last run there is nothing to prepare for: the next season brings its own key.
    view.c_low_power.pageIf('too low', !data.isResting && value < needed)
    view.c_shops.pageIf('shielded', PageGlobals.getIOSShieldingRecharge())
    // Whoever has the card keeps the button even where recharging isn't allowed; others see it
    // just where they could buy.
    view.m_btn_privilege.visible = data.lifeCard || game.mayRecharge()
    view.c_count_down.pageIf('shown', season.endTime > 0)
    view.m_itemFightValue.m_txt_fighting.text = value
    view.m_txt_need_power.text = word('mythic_plus_upon_need_power') + needed
    view.m_list_hero.c_is_gem.pageIf('gem', team.gem)
    showTeam(view.m_list_hero.m_list_hero, team.heroes)
    showLegendGem(view.m_list_hero.m_item_gem, team.gem)
    showRunCost(view.m_btn_play, season.fightCost[0])
    showPower(this, view.m_item_power, store.powerLimit)
    this.showTimeLeft()
  }

  /** On its last day the season has runs for some hours less, so the page counts down to the end of these. */
  private showTimeLeft(): void {
    const { data, store } = this
    // True on the season's last day as long as the rest hasn't begun. It decides both the wording
    // and the moment the clock runs to, so the two can't disagree.
    const hasLastRuns = !data.isResting && TimeUtils.getIsLastEnd(1, data.endTime)
    const text = hasLastRuns ? 'mythic_runs_left_time' : 'mythic_plus_main_left_time'
    // The choice between the two deadlines is made while drawing, so the page has to be drawn
    // again at restsAt to change over to endTime.
    this.redrawAt(data.restsAt)
    this.countdown(this.view.m_txt_left_time, hasLastRuns ? data.restsAt : data.endTime, {
      format: seconds => word(text) + TimeUtils.formaterTwoUnit(seconds),
      ended: () => store.requestSyncMythicPlusData(),
    })
  }

  /**
   * Clears the field after use, so that showing the panel again later doesn't open the same team
   * once more. 0 stands for no key.
   */
  private openWantedTeam(): void {
    if (this.wantedTeam) MythicPlusTeamControl.getInstance().openScene(this.wantedTeam)
    this.wantedTeam = 0
  }

  /** A run locks its team, so who hasn't locked it yet is shown it first. */
  private play(): void {
    const { data, store } = this
    // Stamina is checked just when the key has a team. Without one, the check is skipped and
    // checkCanMatch has its say first.
    if (store.getCurrentKeyTeamUp() && !mayRun(this.season.fightCost[0])) return
    // The third argument is the power that a room asks for, as in the room hooks' mayJoin;
    // starting one's own run asks for none, hence 0.
    if (!store.checkCanMatch(data.currKey, data.keyLevel, 0, true)) return
    const next = data.isLocked(data.currKey) ? CreateMythicPlusRoomControl : MythicPlusLockTeamControl
    next.getInstance().scene.showScene()
  }
}
