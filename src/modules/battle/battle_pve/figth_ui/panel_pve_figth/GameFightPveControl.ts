import { PanelControl } from '@/common/scene/PanelControl'
import { Point } from '@/engine/Point'
import { tweens } from '@/engine/Tweens'
import { UI_ItemFLyTrophy, UI_ViewGameFightPve } from '@/guicode/viewuicode/game_fight_pve'
import { PveControl } from '@/modules/battle/base/PveControl'
import { BattleScreen } from '@/modules/battle/base/render/BattleScreen'
import { parts } from '@/modules/battle/base/seams/parts'
import { PveTweenControl } from '@/modules/battle/base/tween/PveTweenControl'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { showLives } from '@/modules/battle/public_ui/panel_pve_play/showLives'
import { hint } from '@/modules/hint/hint'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { VOPveEquipControl } from '../../equip/VOPveEquipControl'
import { PveTrophyControl } from '../../trophy/PveTrophyControl'
import { TROPHY_FLIGHT_MS, VOBattlePveFigthControl } from '../../vos/VOBattlePveFigthControl'
import { trialScenes } from '../scenes'
import { hideEquipInfoView, showBag } from '../showEquip'
import { VOFightShowInfoControl } from '../VOFightShowInfoControl'
import { PvePauseControl } from './PvePauseControl'
import { PveSelectEquipControl } from './PveSelectEquipControl'

const LOST_LIFE_SHAKES = 5
const TROPHIES_A_KILL = 7

const info = VOFightShowInfoControl.getInstance
const run = VOBattlePveFigthControl.getInstance

/** The panel of a roguelike battle, over the common bars. While it is not shown, its operations do nothing. */
export class GameFightPveControl extends PanelControl<UI_ViewGameFightPve> {
  static readonly getInstance = single(() => new GameFightPveControl(UI_ViewGameFightPve, trialScenes.hud))

  private readonly m_poolSpAddRune = new ObjectPoolItemUtils(UI_ItemFLyTrophy)
  private readonly flying = new Set<UI_ItemFLyTrophy>()
  /** The server has ended the fight: nothing may let the field go on. */
  private isOver = false

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_item_info.m_button_pause.onClick(this, () => this.hold(PvePauseControl.getInstance()))
    view.m_button_speed.onClick(this, this.switchSpeed)
  }

  override updateOnShow(): void {
    this.isOver = false
    PvePlayControl.getInstance().topLayer = this.getTopLayer()
    this.view.m_blood_me.c_bloodNum.selectedIndex = VOPveControl.getInstance().m_playerInfoMe.hp
    this.showSecond(0)
    // The round opens right after, and with it bag and trophies begin.
    this.redraw()
  }

  override updateOnHide(): void {
    this.stopGameTimer()
    for (const icon of this.flying) this.land(icon)
    PvePlayControl.getInstance().topLayer = undefined
    DisplayUtils.removeAllChildren(this.getTopLayer().displayObject)
  }

  protected override draw(): void {
    this.updateData()
    this.updataExp()
    this.updateDataEquip()
  }

  getTopLayer(): Component {
    return this.view.m_topLayer_container
  }

  showSecond(second: number): void {
    if (!this.isOnStage) return
    const { m_txt_last_time: time, m_txt_percent: percent } = this.view.m_item_info
    time.text = TimeUtils.formater(second, 'mm:ss')
    percent.text = `${second && Math.floor((100 * second) / run().m_maxGameTime)}%`
  }

  updataExp(): void {
    if (!this.isOnStage) return
    const trophies = PveTrophyControl.getInstance()
    const { m_txt_exp_lv: level, m_progress_exp: bar } = this.view.m_item_info
    const section = trophies.getCueLevelExpSection()
    level.text = trophies.getCueLevel() + 1
    bar.max = section || 1
    bar.value = section ? Math.min(trophies.getCueLevelExpSurplus(), section) : 1
  }

  updateDataEquip(): void {
    if (!this.isOnStage) return
    const { m_item_info: view } = this.view
    showBag(view.m_list_equip)
    view.c_is_show_equip.pageIf('bag open', VOPveEquipControl.getInstance().getEquipBagArray().length)
    view.m_txt_fight_value.text = info().getBattleFigthValue()
  }

  updateHp(): void {
    if (!this.isOnStage) return
    if (showLives(this.view.m_blood_me, VOPveControl.getInstance().m_playerInfoMe.hp).length)
      PveControl.getInstance().shakeScene(LOST_LIFE_SHAKES)
  }

  // --- speed and pauses ---

  private updateData(): void {
    const button = this.view.m_button_speed
    button.visible = info().m_isLifeVip || game.mayRecharge()
    button.c_isOpen.pageIf('available', info().m_isLifeVip)
    button.selected = info().m_isLifeVip && game.clientData(ClientSlot.doubleSpeed) === 1
    PveTweenControl.getInstance().speedChange(button.selected ? 2 : 1)
  }

  /** The switch is kept without the card too: whoever buys that later finds the speed on. */
  private switchSpeed(): void {
    if (!info().m_isLifeVip) hint('pve_no_add_speed_tips')
    game.setClientData(ClientSlot.doubleSpeed, Number(this.view.m_button_speed.selected))
    this.updateData()
  }

  /** The battle stands still while this panel is open. */
  hold(panel: PanelControl<Component>): void {
    if (this.isOver || !this.isOnStage) return
    PveTweenControl.getInstance().pause()
    parts.drag?.destroy?.()
    // What was being explained would lie over the panel, and a tap that closes it would choose something there.
    root.hidePopup()
    PvePlayControl.getInstance().showLevelUpTips(false)
    panel.scene.showScene()
  }

  goOn(panel: PanelControl<Component>): void {
    hideEquipInfoView()
    panel.hideScene()
    PvePlayControl.getInstance().showLevelUpTips(true)
    if (!this.isOver) PveTweenControl.getInstance().resume()
  }

  stopGameTimer(): void {
    this.isOver = true
    for (const panel of [PvePauseControl, PveSelectEquipControl]) this.goOn(panel.getInstance())
  }

  // --- trophies ---

  flyTrophies(x: number, y: number): void {
    if (!this.isOnStage) return
    const layer = this.getTopLayer()
    const field = BattleScreen.getInstance().m_viewPveContainer.roleLayer
    const from = layer.displayObject.globalToLocal(field.localToGlobal(Point.create().set(x, y)))
    const { x: goalX, y: goalY } = this.view.m_item_info.m_txt_exp_lv
    const ms = TROPHY_FLIGHT_MS / PveTweenControl.getInstance().speed
    for (let count = 0; count < TROPHIES_A_KILL; count++) {
      const icon = layer.addChild(this.m_poolSpAddRune.getObj())
      icon.setXY(
        from.x - 25 + RandomUtils.randomMinMaxInt(0, 50),
        from.y - 10 + RandomUtils.randomMinMaxInt(0, 20),
      )
      this.flying.add(icon)
      tweens.to(icon, { x: goalX, y: goalY }, ms, 'backIn', () => this.land(icon))
    }
    from.recover()
  }

  private land(icon: UI_ItemFLyTrophy): void {
    tweens.clearAll(icon)
    icon.removeFromParent()
    this.flying.delete(icon)
    this.m_poolSpAddRune.putObj(icon)
  }
}
