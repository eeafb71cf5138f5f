import { word } from '@/globals/word'
import { type UI_ItemHeroEquipPosAttr, UI_ItemHeroInfoEquip } from '@/guicode/viewuicode/game_hero_cultivate'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { PartControl } from '@/modules/panels/PartControl'
import { AttrChangeTipsControl } from '../../AttrChangeTipsControl'
import { positionName, showSlot } from '../../itemheroequip/equipCells'
import { gainLines } from '../../itemheroequip/gainLines'
import { ItemEquipSuitTipsControl } from '../../itemheroequip/ItemEquipSuitTipsControl'
import { tapSlot } from '../../itemheroequip/tapSlot'
import { suitsOf } from '../../itemheroequip/vos/VoItemHeroEquipBagControl'
import { attributesOfPiece, VoItemHeroEquipControl } from '../../itemheroequip/vos/VoItemHeroEquipControl'
import type { VoItemHeroEquipData } from '../../itemheroequip/vos/VoItemHeroEquipData'

const store = () => VoItemHeroEquipControl.getInstance()

/** The tab with what a hero wears. */
export class HeroInfoChildEquipPage extends PartControl<UI_ItemHeroInfoEquip> {
  constructor(private readonly hero: () => VOItemHero) {
    super(UI_ItemHeroInfoEquip.createInstance())
  }

  override initOnceWhenOnShow(): void {
    const { m_btn_strip, m_btn_wear, m_btn_suit } = this.view
    m_btn_strip.onClick(this, () => store().takeAllOff(this.hero()))
    m_btn_wear.onClick(this, () => store().wearTheBest(this.hero()))
    m_btn_suit.onClick(this, () =>
      ItemEquipSuitTipsControl.getInstance().openSuitTipsPage(this.hero(), m_btn_suit),
    )
    this.redPoint(m_btn_wear, () => store().getEquipRedPoint(this.hero()))
  }

  override updateOnHide(): void {
    AttrChangeTipsControl.getInstance().refreshFlyTipsStop()
  }

  protected override draw(): void {
    const hero = this.hero()
    const pieces = hero.getEquipAllSuitPiece()
    this.view.m_btn_suit.title = pieces
      ? word('panel_aside', word(hero.getSuitTabOrderUpName()), word('common_pieces_num', pieces))
      : word('common_suit_effect')
    this.view.m_btn_suit.grayed = !suitsOf(hero.id).length
    this.view.m_btn_strip.grayed = !hero.wornPieces().length
    this.view.m_btn_wear.grayed = !store().getEquipRedPoint(hero)
    this.view.m_list_equip.fill(store().getHeroEquipDataByHeroBase(hero), drawPosition)
  }
}

function drawPosition(row: UI_ItemHeroEquipPosAttr, slot: VoItemHeroEquipData): void {
  const piece = slot.m_equipBaseData
  const position = positionName(slot.m_type)
  const unlocks =
    word('Task_Button_hero') + word('common_level', slot.m_equipPosTab.level) + word('common_unlock')
  const gains = gainLines(piece ? attributesOfPiece(piece) : [])
  showSlot(row.m_item_equip, slot)
  row.m_txt_name.text = piece?.getName() ?? position
  row.m_txt_lock.text = [unlocks, word('equip_nothing_worn'), position][slot.m_state]
  row.m_txt_attr.text = gains.map(({ name, value }) => `${name} ${value}`).join('\n')
  row.setClick(row, () => tapSlot(slot))
}
