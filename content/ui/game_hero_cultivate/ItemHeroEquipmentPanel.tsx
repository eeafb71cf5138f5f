import { component } from '#views'
import { item_equipStrengthen } from './item_equipStrengthen'

/** The hero page's tab with all heroes that have relics. */
export const ItemHeroEquipmentPanel = component(
  { width: 608, height: 790 },
  <list
    name="list_hero"
    of={item_equipStrengthen}
    gap={6}
    padding={[8, 0, 0, 0]}
    selection="none"
    fill
    sample={6}
  />,
)
