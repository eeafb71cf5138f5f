import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { word } from '@/globals/word'
import { UI_ViewRoleEquipmentUpGrade } from '@/guicode/viewuicode/game_role_closet'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { single } from '@/utils/single'
import { closetScenes } from '../scenes'
import { levelRowOf } from '../vos/VORoleClosetControl'

/** A fashion has gained a level: its charm before and after. */
export class RoleEquipmentUpGradeControl extends PanelControl<UI_ViewRoleEquipmentUpGrade> {
  static readonly getInstance = single(
    () => new RoleEquipmentUpGradeControl(UI_ViewRoleEquipmentUpGrade, closetScenes.levelUp),
  )

  declare private m_voItem: RealItem

  showScene(fashion: RealItem): void {
    this.m_voItem = fashion
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    SoundControl.getInstance().playSoundById(SoundId.levelUp)
  }

  protected override draw(): void {
    const { view, m_voItem: fashion } = this
    const { level } = fashion.serverData
    view.m_txt_equipment_name.text = fashion.getName()
    view.m_loader_equipment.url = fashion.getIcon(true)
    view.m_txt_equipment_lv.text = word('common_level', level)
    view.m_txt_charm_1.text = levelRowOf(fashion, level - 1)?.charm ?? 0
    view.m_txt_charm_2.text = levelRowOf(fashion)?.charm ?? 0
  }
}
