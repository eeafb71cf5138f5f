/*
 * Shows how the guild's boss war stands: the bosses, the battles and resets left, two countdowns
 * and the latest fight. All of this is drawn from the war store, and each countdown requests the
 * war data again when it ends. Most buttons lead to other panels, while the reset is checked and
 * sent from here. Lent heroes have a store of their own, which is asked at each showing and feeds
 * the red point of the lease button.
 */
import { word } from '@/globals/word'
import { UI_ViewUnionPrincesWarMain } from '@/guicode/viewuicode/game_union_war'
import { ask } from '@/modules/alert/ask'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { hint } from '@/modules/hint/hint'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { UnionWarBossSquadConfigurationControl } from './UnionWarBossSquadConfigurationControl'
import { warScenes } from './union_battle/scenes'
import { mostBattles, mostResets } from './union_battle/VOUnionWarControl'
import { WarPanel } from './union_battle/WarPanel'
import { WarStep } from './union_battle/warKinds'
import { openLending } from './union_rentHero/lendingWays'
import { VoUnionBorrowHeroOutControl } from './vo/VoUnionBorrowHeroOutControl'
import { UnionWarBossBeatRewardControl } from './war_boss/beat_reward/UnionWarBossBeatRewardControl'
import { UnionWarBossHarmRankingControl } from './war_boss/rank/UnionWarBossHarmRankingControl'
import { nameOfBoss, showBoss, showFight } from './war_boss/showBoss'
import { UnionWarBossInfoControl } from './war_boss/UnionWarBossInfoControl'
import { UnionWarFightDetailsControl } from './war_boss/UnionWarFightDetailsControl'

/** The war's three bosses, and the battles and resets that are left. */
export class UnionPrincesWarMainControl extends WarPanel<UI_ViewUnionPrincesWarMain> {
  static readonly getInstance = single(
    () => new UnionPrincesWarMainControl(UI_ViewUnionPrincesWarMain, warScenes.bosses),
  )

  private readonly lending = VoUnionBorrowHeroOutControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_button_enter_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp('txt_union_war_help'),
    )
    view.m_btn_squad_configuration.onClick(this, () =>
      UnionWarBossSquadConfigurationControl.getInstance().openScene(),
    )
    view.m_btn_union_war_damage_rank.onClick(this, () =>
      UnionWarBossHarmRankingControl.getInstance().scene.showScene(),
    )
    view.m_btn_union_war_beat_reward.onClick(this, () =>
      UnionWarBossBeatRewardControl.getInstance().scene.showScene(),
    )
    view.m_btn_fight_details.onClick(this, () => UnionWarFightDetailsControl.getInstance().openScene())
    view.m_btn_lease_hero.onClick(this, openLending)
    view.m_btn_reset.onClick(this, this.reset)
    this.redPoint(view.m_btn_union_war_beat_reward, () => this.war.unionWarBossBeatRewardRedPoint())
    this.redPoint(view.m_btn_lease_hero, () => this.lending.m_isRewardPrize)
    this.redPoint(view.m_btn_reset, () => this.war.wantsReset)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.lending, 'LOAN_CHANGE')
    this.keepFresh(() => this.war.requestC_Sociaty_War_RoleGetData())
    // LOAN_CHANGE is watched before this is sent, so that a change it brings reaches the page.
    this.lending.requestRoleGetBorrowOutHero()
  }

  protected override draw(): void {
    const { view } = this
    const { battlesLeft, resetsLeft, bosses, data, isPlayedOut } = this.war
    // Undefined before the boss data have come and also while the log is empty. Either way the
    // details button stays hidden.
    const latest = data.unionWarRoleGetBossData?.logs[0]
    // Outside the fighting phase this is undefined even if a balance time is known, so the page
    // doesn't claim that a fight goes on.
    const fightEnd = this.war.isFighting ? data.unionWarRoleData?.toBalanceTime : undefined
    view.c_fight.pageIf('goes on', fightEnd)
    this.countdown(view.m_txt_fight, fightEnd, {
      word: 'txt_union_war_state_2',
      ended: () => this.war.requestC_Sociaty_War_RoleGetData(),
    })
    this.countdown(view.m_txt_next_season, this.war.nextFightTime, {
      word: 'txt_union_war_next_seaspn',
      ended: () => this.war.requestC_Sociaty_War_RoleGetData(),
    })
    // The order matters: isPlayedOut wins over both numbers. If it is false, 2 battles left give
    // 'battles left' and 0 give 'reset left'.
    view.c_state.page = isPlayedOut ? 'nothing left' : battlesLeft > 0 ? 'battles left' : 'reset left'
    view.m_txt_challenge_num.text = word('txt_union_war_challenge_num', battlesLeft, mostBattles())
    view.m_btn_reset.title = word('button_times_left', word('union_war_reset'), resetsLeft, mostResets())
    // Grey only marks the button. The tap is still handled by reset, which tells the reason.
    view.m_btn_reset.grayed = !!this.war.whyNoReset
    view.m_btn_fight_details.visible = !!latest
    if (latest) showFight(view.m_btn_fight_details, latest)
    view.m_list_boss.fill(bosses, (tile, boss, at) => {
      // Names count from 1, so the boss at index 0 gets item_boss_1.
      tile.name = `item_boss_${at + 1}`
      showBoss(tile, boss)
      tile.m_txt_name.text = nameOfBoss(boss)
      tile.c_fight.pageIf('under attack', boss.currFightPlayer)
      // The handler holds the boss of this draw, so it is set again with each fill. Otherwise a
      // reused tile could open the boss that it showed before.
      tile.setClick(tile, () => UnionWarBossInfoControl.getInstance().openScene(boss.bossID))
    })
  }

  private reset(): void {
    const { war } = this
    // One function for both ways, so that the confirmed reset and the direct one send the same
    // message.
    const send = (): void => SendSociaty.__cs__p_sociaty_war_roleresetbattle({})
    // While the war is in its gather step a tap does nothing and gives no hint.
    if (war.data.unionWarRoleData?.warStep === WarStep.gather) return
    // A refusal is told before any question, so nobody confirms a reset that won't be sent. After
    // that, 3 battles left lead to the question, while 0 send the reset at once.
    if (war.whyNoReset) hint(war.whyNoReset)
    else if (war.battlesLeft > 0) ask(word('txt_union_battle_reset_prompt'), 'reset', send)
    else send()
  }
}
