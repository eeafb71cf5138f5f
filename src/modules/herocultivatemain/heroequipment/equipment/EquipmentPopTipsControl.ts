/*
 * Puts a question with two amounts before the player, the stones to be spent and the material they
 * replace, and runs the caller's send once it is confirmed. Closing the page in another way sends
 * nothing.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewEquipmentPopTips } from '@/guicode/viewuicode/game_hero_equip'
import { DropType } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { CHAOS_STONE } from '../../itemheroequip/equipRules'
import { equipScenes } from '../../itemheroequip/scenes'
import { VoEquipmentUpgrade } from '../vos/VoEquipmentUpgrade'

interface Question {
  readonly stones: number
  /** What they stand in for, and for how much of it. */
  readonly material: number
  readonly replaced: number
  send(): void
}

/** Asks before chaos stones are spent. */
export class EquipmentPopTipsControl extends PanelControl<UI_ViewEquipmentPopTips> {
  static readonly getInstance = single(
    () => new EquipmentPopTipsControl(UI_ViewEquipmentPopTips, equipScenes.stones),
  )

  /**
   * Has no value until openPopTips sets it, which is why that happens before the scene is shown.
   */
  declare private question: Question

  openPopTips(question: Question): void {
    this.question = question
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_sure.onClick(this, this.confirm)
  }

  override updateOnShow(): void {
    // Cleared on each show, or a tick left from an earlier question would silence the coming ones
    // without the player choosing it.
    this.view.m_btn_hook.selected = false
  }

  protected override draw(): void {
    const { stones, material, replaced } = this.question
    showItem(this.view.m_item_stones, { dropType: DropType.item, dropID: CHAOS_STONE, dropNum: stones })
    showItem(this.view.m_item_material, { dropType: DropType.item, dropID: material, dropNum: replaced })
  }

  private confirm(): void {
    // With the tick, checkFirstTipsPop turns false for the day, and upgrades that use stones go
    // out without this question.
    if (this.view.m_btn_hook.selected) VoEquipmentUpgrade.getInstance().sendFirstTipPop()
    this.hideScene()
    this.question.send()
  }
}
