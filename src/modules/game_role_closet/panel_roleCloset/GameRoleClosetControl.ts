import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewRoleCloset } from '@/guicode/viewuicode/game_role_closet'
import { hint } from '@/modules/hint/hint'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { ItemFashionTableDataUtils } from '@/modules/utils/fashion'
import { single } from '@/utils/single'
import { showFashion, showFilter, showStage } from '../closetCells'
import { openClosetShop } from '../closetWays'
import { RoleClosetPreviewControl } from '../panel_preview/RoleClosetPreviewControl'
import { closetScenes } from '../scenes'
import { positionOf, VORoleClosetControl } from '../vos/VORoleClosetControl'
import { RoleEquipmentInfoControl } from './RoleEquipmentInfoControl'

// It shows what was paid for here. In a script of its own it would come late, and an impatient second tap would pay again.
export { RoleEquipmentUpGradeControl } from '../panel_equipment_upgrade/RoleEquipmentUpGradeControl'

const DOUBLE_TAP_MS = 200

/** The player's figure with what it wears, over the fashions that it doesn't. */
export class GameRoleClosetControl extends PanelControl<UI_ViewRoleCloset> {
  static readonly getInstance = single(() => new GameRoleClosetControl(UI_ViewRoleCloset, closetScenes.main))

  private readonly store = VORoleClosetControl.getInstance()
  /** The position that is listed; 0 for all. What was sought before must not hide a new fashion. */
  private m_chooseNum = 0
  /** It was tapped, and a second tap may still come. */
  private tapped: RealItem | undefined

  override initOnceWhenOnShow(): void {
    this.view.m_btn_shop.onClick(this, () => {
      this.choose(0)
      openClosetShop()
    })
    this.view.m_btn_preview.onClick(this, () => RoleClosetPreviewControl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    this.m_chooseNum = 0
    this.watch(this.store, 'ROLE_CLOSET_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
  }

  override updateOnHide(): void {
    this.forgetTap()
  }

  protected override draw(): void {
    const { view, store, m_chooseNum: chosen } = this
    const { owned } = store
    const listed = owned
      .filter(fashion => !store.isWorn(fashion) && (!chosen || positionOf(fashion) === chosen))
      .sort((a, b) => b.baseData.quality - a.baseData.quality || a.id - b.id)
    view.m_item_stage.m_txt_name.text = MeControl.getInstance().voRole.playName
    view.m_txt_charm.text = word('closet_charm', store.charm)
    view.m_txt_crit.text = word('closet_crit', store.allRoleCritValue)
    view.m_txt_count.text = chosen ? '' : `${owned.length}/${ItemFashionTableDataUtils.allFashion.length}`
    showStage(
      view.m_item_stage,
      position => store.wornAt(position),
      (position, fashion) => {
        if (fashion) this.tap(fashion)
        else if (store.whyClosed(position)) hint(store.whyClosed(position))
        else this.choose(position)
      },
    )
    showFilter(view.m_list_choose, chosen, position => this.choose(position))
    view.c_empty.pageIf('fashions', listed.length)
    view.m_list_equipment.fill(listed, (cell, fashion) => {
      cell.name = `fashion_${fashion.id}`
      showFashion(cell, fashion)
      cell.setClick(cell, () => this.tap(fashion))
    })
    // The one that can grow may lie below many better ones.
    const growing = listed.findIndex(fashion => store.isEquipmentLvUp(fashion))
    view.m_list_equipment.openAt(growing, false, chosen)
  }

  private choose(position: number): void {
    this.m_chooseNum = position
    this.redraw()
  }

  /** One tap shows a fashion; two on the same one put it on or take it off. */
  private tap(fashion: RealItem): void {
    const isSecond = this.tapped === fashion
    this.forgetTap()
    if (isSecond) this.store.toggle(fashion)
    else {
      this.tapped = fashion
      timer.once(DOUBLE_TAP_MS, this, this.showTapped)
    }
  }

  private showTapped(): void {
    if (this.tapped) RoleEquipmentInfoControl.getInstance().showScene(this.tapped)
    this.forgetTap()
  }

  private forgetTap(): void {
    this.tapped = undefined
    timer.clear(this, this.showTapped)
  }
}
