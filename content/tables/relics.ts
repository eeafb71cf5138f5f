import { summed } from '../../src/modules/herocultivatemain/growth'
import { ItemType } from '../../src/modules/item_datas/itemKinds'
import {
  ItemHeroAttrLevelUpExchangeTableData,
  ItemHeroAttrLevelUpInfoTableData,
  ItemHeroAttrLevelUpLevelTableData,
} from '../../src/staticdata/equipment'
import { ItemTableData } from '../../src/staticdata/items'
import { RELIC_BONUS, RELIC_LEVELS, RELIC_SHARD, relics } from '../equipment'
import { Attribute, attribute } from '../heroes'
import { itemIcon } from '../items'
import { item, rows } from '../rows'
import type { WordKey } from '../words'

// Relics, the attribute equipment: a hero levels its four one after the other.

/** The hero level that each relic asks for, and what it gives once it is complete. */
const SLOTS = [
  { heroLevel: 1, bonus: [] },
  { heroLevel: 5, bonus: [attribute(Attribute.critRate, RELIC_BONUS.critRate)] },
  { heroLevel: 8, bonus: [attribute(Attribute.critDamage, RELIC_BONUS.critDamage)] },
  { heroLevel: 11, bonus: [attribute(Attribute.attackPercent, RELIC_BONUS.attack)] },
]

/** All that the relics give at a total level. */
const gainsAt = (total: number) =>
  summed(
    [
      attribute(Attribute.attackPercent, total),
      attribute(Attribute.critRate, total / 10),
      attribute(Attribute.critDamage, total / 2),
    ],
    ...SLOTS.slice(0, Math.floor(total / RELIC_LEVELS)).map(({ bonus }) => bonus),
  )

export const items = rows(
  ItemTableData,
  relics.flatMap(({ weaponId, items }) =>
    items.map(({ id }, slot) => ({
      id,
      type: ItemType.ordinary,
      quality: slot + 2,
      name_word: (slot ? `relic_name_${slot}` : `gear_name_${weaponId}`) as WordKey,
      icon: itemIcon(id),
      icon_small: itemIcon(id),
    })),
  ),
)

export const owners = rows(
  ItemHeroAttrLevelUpInfoTableData,
  relics.map(({ heroId, weaponId, items }) => ({
    id: heroId,
    itemid: items.map(({ id }) => id),
    iteminfo: items.map((_, slot) => (slot ? `relic_info_${slot}` : `gear_info_${weaponId}`) as WordKey),
    itemLevelNum: items.map((_, slot) => RELIC_LEVELS * (slot + 1)),
  })),
)

export const levels = rows(
  ItemHeroAttrLevelUpLevelTableData,
  relics.flatMap(({ heroId, items }) =>
    items.flatMap(({ id }, slot) =>
      Array.from({ length: RELIC_LEVELS + 1 }, (_, level) => {
        const total = RELIC_LEVELS * slot + level
        const attr = gainsAt(total)
        const before = slot ? [{ itemID: items[slot - 1].id, itemLevel: RELIC_LEVELS }] : []
        const goesOn = level < RELIC_LEVELS
        return {
          itemID: id,
          itemLevel: level,
          totalItemLevel: total,
          quality: slot + 1,
          itemGroup: heroId,
          UpgradeDemand: goesOn ? [{ itemID: heroId, itemLevel: SLOTS[slot].heroLevel }, ...before] : [],
          cost: goesOn ? [item(RELIC_SHARD, 10 + 2 * total)] : [],
          attr,
        }
      }),
    ),
  ),
)

export const stones = rows(ItemHeroAttrLevelUpExchangeTableData, [{ id: RELIC_SHARD, num: 8 }])
