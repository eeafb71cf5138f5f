import { component } from '#views'
import { ItemEquipmentUpgrade } from '../game_hero_equip/ItemEquipmentUpgrade'
import { Card } from '../theme/Panel'

/** The tab with a hero's relics. */
export const ItemHeroInfoEquipment = component(
  { width: 608, height: 600 },
  <Card fill padding={[12, 24, 20, 24]}>
    <ItemEquipmentUpgrade name="item_upgrade" alignSelf="center" />
  </Card>,
)
