/*
 * Shows the outcome of a roguelike battle with its time, stars, rewards and equipment, and leaves
 * the battle on confirmation. What it shows comes from the end record in `VOPvpEndControl`, the
 * run's clock and the equipment bag. The record must hold its service data before the panel is
 * shown, since `updateOnShow` reads it without a check. Hiding the panel clears the emblem that
 * showing it put up.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { word } from '@/globals/word'
import { UI_ViewPveFightOver } from '@/guicode/viewuicode/game_fight_pve'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { EndSound, leaveBattle } from '@/modules/battle/public_ui/end_parts/endScreen'
import { ResultEmblems } from '@/modules/battle/public_ui/end_parts/ResultEmblems'
import { fillRewards } from '@/modules/battle/public_ui/end_parts/rewardTile'
import { VOPvpEndControl } from '@/modules/battle/public_ui/vos/VOPvpEndControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { VOBattlePveFigthControl } from '../../vos/VOBattlePveFigthControl'
import { trialScenes } from '../scenes'
import { hideEquipInfoView, showBag } from '../showEquip'
import { PveFightDamagePercentControl } from './PveFightDamagePercentControl'

/** The end of a roguelike battle: how long the player has held out, with what, and what it pays. */
export class PveFightOverControl extends PanelControl<UI_ViewPveFightOver> {
  static readonly getInstance = single(() => new PveFightOverControl(UI_ViewPveFightOver, trialScenes.over))

  private readonly record = VOPvpEndControl.getInstance()
  private readonly emblems = new ResultEmblems()

  /**
   * Built anew at each read, once for the list and again when the rewards are queued. Without
   * service data or a roguelike entry it comes from an empty list.
   */
  private get prize(): VOItemBase[] {
    const prize = this.record.m_serviceData?.roguelike.getObj(0)?.prize ?? []
    return VODropItemControl.getInstance().getVOItemArrayByRewardItem(prize)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_damage.onClick(this, () => PveFightDamagePercentControl.getInstance().scene.showScene())
    this.view.m_btn_ensure.onClick(this, () => {
      // The rewards are handed over first, while the battle's record is still at hand, and leaving
      // comes last.
      this.record.queueRewards(this.prize)
      // The detail of a piece is a popup on `root`, not a part of this view, so it is closed
      // separately.
      hideEquipInfoView()
      leaveBattle(this)
    })
  }

  override updateOnShow(): void {
    const { view, prize } = this
    const { bWin, type } = this.record.m_serviceData!
    const isGate = type === FightType.chapterGate
    // Only a won chapter gate earns stars, one for each life left: a win with 2 lives selects page
    // 2, while a loss or a trial selects page 0.
    const stars = bWin && isGate ? VOPveControl.getInstance().m_playerInfoMe.hp : 0
    this.emblems.show(view.m_itemResult, bWin)
    view.c_result.pageIf('won', bWin)
    // The run's clock stops at the longest fight time, so the time shown can't exceed it.
    view.m_txt_time.text = TimeUtils.formater(VOBattlePveFigthControl.getInstance().m_gameSecond, 'mm:ss')
    view.c_stars.selectedIndex = stars
    view.c_rewards.pageIf('rewards', prize.length)
    // Trials pay for each whole minute.
    view.m_txt_no_rewards.text = word(isGate ? 'chapter_gate_no_rewards' : 'trial_no_rewards')
    fillRewards(view.m_list_reward, prize)
    showBag(view.m_list_equip)
    view.t_start.play()
    SoundControl.getInstance().playSoundById(bWin ? EndSound.won : EndSound.lost)
  }

  override updateOnHide(): void {
    this.emblems.clear()
  }
}
