import type { UI_ItemHeroEquipStrip } from '@/guicode/viewuicode/basic_component'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { positionsOf } from './vos/VoItemHeroEquipBagControl'

/** A small mark for each place where the hero can wear something. */
export function showMarks(strip: UI_ItemHeroEquipStrip, hero: VOItemHero): boolean {
  const worn = hero.wornPieces()
  const positions = positionsOf(hero.id)
  strip.m_list_equip.fill(positions, (mark, { pos, level }) => {
    const piece = worn.find(({ equipTabData }) => equipTabData?.pos === pos)
    mark.c_state.page = piece ? 'worn' : hero.serverData.level < level ? 'locked' : 'empty'
    mark.c_quality.selectedIndex = piece?.baseData.quality ?? 0
  })
  strip.c_lock.pageIf('hero level too low', hero.serverData.level < (positions[0]?.level ?? 0))
  return positions.length > 0
}
