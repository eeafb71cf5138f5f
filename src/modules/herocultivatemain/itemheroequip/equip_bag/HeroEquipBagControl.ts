import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewHeroEquipBag } from '@/guicode/viewuicode/game_hero_equip'
import { ask } from '@/modules/alert/ask'
import { FilterChoices } from '@/modules/common_tips/FilterChoices'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { countText } from '@/modules/items/ItemGoods'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { showListed } from '../equipCells'
import { equipScenes } from '../scenes'
import { VoItemHeroEquipBagControl } from '../vos/VoItemHeroEquipBagControl'
import { VoItemHeroEquipControl } from '../vos/VoItemHeroEquipControl'

const bag = () => VoItemHeroEquipBagControl.getInstance()

/** All equipment and experience of the player. */
export class HeroEquipBagControl extends PanelControl<UI_ViewHeroEquipBag> {
  static readonly getInstance = single(() => new HeroEquipBagControl(UI_ViewHeroEquipBag, equipScenes.bag))

  override initOnceWhenOnShow(): void {
    for (const [box] of this.filters) box.on(EventUI.STATE_CHANGED, this, this.showFromTop)
    this.view.m_btn_down.onClick(this, this.undressAll)
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(bag(), 'NEW_EQUIP_CHANGE')
    for (const [box, kind] of this.filters) FilterChoices.fill(box, kind)
  }

  override updateOnHide(): void {
    bag().markSeen()
  }

  protected override draw(): void {
    const { view } = this
    const chosen = this.filters.map(([box]) => Number(box.value))
    const listed: RealItem[] = bag().getEquipDataByCheckBoxLimit(...chosen)
    if (!chosen.some(Boolean)) listed.push(...bag().getItemEquipPieceVecData())
    for (const [box, , any] of this.filters) if (!box.value) box.title = word(any)
    const { usedRoom, room } = bag()
    view.m_txt_num.text = `${word('item_hero_equip_bag_has_info')}${usedRoom}/${room}`
    view.c_num_color.pageIf('full', usedRoom >= room)
    view.c_is_have.pageIf('pieces', listed.length)
    view.m_txt_null.text = word(usedRoom ? 'equip_none_such' : 'equip_none_yet')
    view.m_btn_down.grayed = !this.isAnyDressed
    view.m_equip_list.fill(listed, (cell, item) => {
      showListed(cell, item, () => tellOf(item))
      cell.m_mark_new.visible = bag().isNew(item)
      cell.m_txt_num.text = item instanceof VOHeroEquip ? '' : countText(item.count)
    })
    // The red point on the bag calls for it, and better pieces may fill the view above it.
    view.m_equip_list.openAt(
      listed.findIndex(item => bag().isNew(item)),
      true,
    )
  }

  private get filters() {
    return [
      [this.view.m_check_type, TypeCommonTips.COMMON_CHECK_BOX_3, 'equip_filter_position'],
      [this.view.m_check_arrt, TypeCommonTips.COMMON_CHECK_BOX_4, 'equip_filter_job'],
      [this.view.m_check_quality, TypeCommonTips.COMMON_CHECK_BOX_5, 'equip_filter_quality'],
    ] as const
  }

  private get isAnyDressed(): boolean {
    return VOItemControl.getInstance()
      .getHerosArmedGeneral()
      .some(hero => hero.wornPieces().length)
  }

  /** Nobody would remember who wore what. */
  private undressAll(): void {
    const heroes = VOItemControl.getInstance().getHerosArmedGeneral()
    const undress = () => VoItemHeroEquipControl.getInstance().dealTeamEquipUpAndDown(heroes, 0)
    if (!this.isAnyDressed) undress()
    else ask(word('equip_all_down_ensure'), 'unequip', undress)
  }

  private showFromTop(): void {
    this.view.m_equip_list.scrollPane?.scrollToTop()
    this.redraw()
  }
}

function tellOf(item: RealItem): void {
  bag().markSeen(item)
  VOItemControl.getInstance().showItemTool(item)
}
