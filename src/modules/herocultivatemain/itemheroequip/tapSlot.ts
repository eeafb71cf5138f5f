import { hint } from '@/modules/hint/hint'
import { AttrChangeTipsControl } from '../AttrChangeTipsControl'
import { HeroEquipWearControl } from './equip_wear/HeroEquipWearControl'
import { HeroEquipInfoControl } from './HeroEquipInfoControl'
import { VoItemHeroEquipBagControl } from './vos/VoItemHeroEquipBagControl'
import { SlotState, type VoItemHeroEquipData } from './vos/VoItemHeroEquipData'

/** Leads to the piece at a position, or to those that could go there. */
export function tapSlot(slot: VoItemHeroEquipData): void {
  const { m_state, m_heroBaseData: hero, m_equipBaseData: piece, m_type } = slot
  AttrChangeTipsControl.getInstance().refreshFlyTipsStop()
  if (m_state === SlotState.locked) hint('hero_equip_unlock_level_tips', slot.m_equipPosTab.level)
  else if (piece) HeroEquipInfoControl.getInstance().openItemHeroEquipInfoPage(piece)
  else if (!slot.m_hasEquip) hint(VoItemHeroEquipBagControl.getInstance().noneFits)
  else HeroEquipWearControl.getInstance().openItemHeroEquipWearPage(hero, m_type)
}
