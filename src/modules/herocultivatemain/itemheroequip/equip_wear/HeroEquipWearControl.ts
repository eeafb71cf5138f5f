import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewHeroEquipWear } from '@/guicode/viewuicode/game_hero_equip'
import { hint } from '@/modules/hint/hint'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { HeroEquipChangeControl } from '../equip_change/HeroEquipChangeControl'
import { showCell, showListed } from '../equipCells'
import { equipScenes } from '../scenes'
import { VoItemHeroEquipBagControl } from '../vos/VoItemHeroEquipBagControl'
import { VoItemHeroEquipServer } from '../vos/VoItemHeroEquipServer'

const server = () => VoItemHeroEquipServer.getInstance()
const bag = () => VoItemHeroEquipBagControl.getInstance()

/** The pieces that a hero could wear at one position. */
export class HeroEquipWearControl extends PanelControl<UI_ViewHeroEquipWear> {
  static readonly getInstance = single(() => new HeroEquipWearControl(UI_ViewHeroEquipWear, equipScenes.wear))

  declare private m_heroData: VOItemHero
  private m_equipType = 0

  openItemHeroEquipWearPage(hero: VOItemHero, pos: number): void {
    this.m_heroData = hero
    this.m_equipType = pos
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.hear(server(), 'WORN', this.closeWorn)
  }

  protected override draw(): void {
    const { view, m_heroData: hero, m_equipType: pos } = this
    const worn = hero.wornAt(pos)
    const pieces = bag().getBagHeroEquipDataByEquipPos(pos, hero.heroData?.heroJob ?? 0)
    showCell(view.m_item_equip, worn)
    view.m_item_equip.c_pos.selectedIndex = pos - 1
    view.m_txt_name.text = worn?.getName() ?? word('equip_nothing_worn')
    view.c_is_have.pageIf('pieces', pieces.length)
    view.m_equip_list.fill(pieces, (cell, piece) => showListed(cell, piece, () => this.choose(piece, worn)))
    fitToList(view, view.m_equip_list)
  }

  private choose(piece: VOHeroEquip, worn: VOHeroEquip | undefined): void {
    if (worn) {
      this.hideScene()
      HeroEquipChangeControl.getInstance().openItemHeroEquipChangePage(worn, piece)
    } else server().requestEquipPosUp(piece, this.m_heroData)
  }

  private closeWorn(): void {
    this.hideScene()
    hint('item_hero_equip_wear_success_tips')
  }
}
