import { word } from '@/globals/word'
import type { UI_ItemEquipSuit } from '@/guicode/viewuicode/game_hero_equip'
import type { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemTableDataUtils } from '@/modules/utils/items'
import type { ItemEquipSuitTableData } from '@/staticdata/equipment'
import { ItemTableData } from '@/staticdata/items'
import { heldHero } from '../vos/heroLists'
import { reaches } from './equipRules'
import { effectsOfSuit } from './gearEffects'

/**
 * Nothing is lit unless the wearer is the suit's own hero; a piece that nobody wears tells how far that hero's suit
 * resounds. `offered` would be put on; without `leaving` the suit is no longer whole.
 */
export function showSuit(
  view: UI_ItemEquipSuit,
  suit: ItemEquipSuitTableData,
  wearer?: VOItemHero,
  offered = 0,
  leaving?: VOHeroEquip,
): void {
  const own = wearer?.id === suit.specialHero ? wearer : undefined
  const worn = (own?.getContainEquipSuitID(suit) ?? []).filter(piece => piece !== leaving)
  const resounding = wearer ? own : heldHero(suit.specialHero)
  const resonance = leaving ? 0 : (resounding?.getEquipSuitResonanceLevel(suit.id) ?? 0)
  const state = { pieces: worn.length, resonance }
  view.m_suit_name.text = word(suit.suitName)
  view.m_txt_suit_level.text = word('common_suit_info') + word('common_level', resonance)
  view.m_txt_hero_active.text = word(
    'hero_item_equip_suit_info',
    ItemTableDataUtils.getName(suit.specialHero),
  )
  view.m_list_suit_name.fill(suit.equipVec, (cell, id) => {
    cell.m_loader_icon.url = ItemTableData.getData(id)?.icon ?? ''
    cell.m_txt_name.text = ItemTableDataUtils.getName(id)
    cell.c_state.page = id === offered ? 'offered' : worn.some(piece => piece.id === id) ? 'worn' : 'missing'
  })
  view.m_list_suit.fill(effectsOfSuit(suit.id), (row, { info, needs }) => {
    const isActive = reaches(state, needs)
    const effect = `[${word('common_pieces_num', needs.pieces)}] ${word(info)}`
    row.m_txt_info.text =
      needs.resonance && !isActive
        ? word('panel_aside', effect, word('equip_suit_stars', needs.resonance))
        : effect
    row.c_color.pageIf('active', isActive)
  })
}
