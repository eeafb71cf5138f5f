import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRoleEquipmentInfo } from '@/guicode/viewuicode/game_role_closet'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { single } from '@/utils/single'
import { showFashion } from '../closetCells'
import { fashionGain } from '../fashionGain'
import { closetScenes } from '../scenes'
import { levelRowOf, VORoleClosetControl } from '../vos/VORoleClosetControl'

/** One fashion: what it gives, its next level, and whether it is worn. */
export class RoleEquipmentInfoControl extends PanelControl<UI_ViewRoleEquipmentInfo> {
  static readonly getInstance = single(
    () => new RoleEquipmentInfoControl(UI_ViewRoleEquipmentInfo, closetScenes.info),
  )

  private readonly store = VORoleClosetControl.getInstance()
  declare private fashion: RealItem
  private isPreview = false

  showScene(fashion: RealItem, isPreview = false): void {
    this.fashion = fashion
    this.isPreview = isPreview
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_use_equipment.onClick(this, () => {
      this.store.toggle(this.fashion)
      this.hideScene()
    })
    this.view.m_btn_upgrade.onClick(this, () => {
      if (canPay(levelRowOf(this.fashion)?.cost ?? [])) this.store.requestLevelUp(this.fashion)
    })
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  protected override draw(): void {
    const { view, fashion } = this
    const row = levelRowOf(fashion)
    const cost = row?.cost[0]
    const level = fashion.serverData.level + 1
    const next = levelRowOf(fashion, level)
    view.m_txt_title.text = fashion.getName()
    showFashion(view.m_item_fashion, fashion, this.isPreview)
    view.m_item_fashion.m_txt_name.text = ''
    view.m_txt_charm.text = word('closet_charm', row?.charm)
    view.m_txt_crit.text = word('closet_crit', (row?.allAttr[0]?.value ?? 0) / 100)
    view.m_txt_next.text = next ? word('panel_named', word('common_level', level), fashionGain(next)) : ''
    view.c_mode.page = this.isPreview ? 'preview' : cost ? 'own' : 'top level'
    view.m_btn_use_equipment.title = word(this.store.isWorn(fashion) ? 'closet_take_off' : 'closet_wear')
    if (cost) showCostButton(view.m_btn_upgrade, cost)
  }
}
