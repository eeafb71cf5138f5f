/*
 * Rebuilds, from the hero part of an item's record, a map from each hero to the pieces it wears by
 * slot and to its skins. Every update starts with empty maps, so a hero that the new record leaves
 * out is gone.
 */
import type { PTCL_T_Role_Item_InfoData } from '@/modules/protocol/role'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'

export interface HeroInfo {
  /** By slot. */
  readonly itemHeroEquipInfoData: HashMap<number, { readonly equipUUID: Int64 }>
  /** Each skin's unique id under itself. */
  readonly itemHeroSkinInfoData: HashMap<Int64, Int64>
}

/** What heroes wear, as an item's record tells it. */
export class VOItemInfoData {
  /** By hero. */
  itemHeroInfoData = new HashMap<number, HeroInfo>()

  updateItemInfoData({ itemHeroInfoData: heroes }: PTCL_T_Role_Item_InfoData): void {
    this.itemHeroInfoData = new HashMap()
    heroes.values.forEach(({ itemHeroEquipInfoData: slots, itemHeroSkinInfoData: skins }, i) => {
      const info: HeroInfo = { itemHeroEquipInfoData: new HashMap(), itemHeroSkinInfoData: new HashMap() }
      // The positions of keys and values match, so one index finds a piece's slot.
      for (const [at, { equipUUID }] of slots.values.entries())
        info.itemHeroEquipInfoData.putObj(slots.keys[at], { equipUUID: equipUUID.clone() })
      for (const { heroSkinUUID } of skins.values) {
        // The same clone is key and value.
        const uuid = heroSkinUUID.clone()
        info.itemHeroSkinInfoData.putObj(uuid, uuid)
      }
      this.itemHeroInfoData.putObj(heroes.keys[i], info)
    })
  }
}
