import { component } from '#views'
import { ItemEquip } from '../game_hero_equip/ItemEquip'
import { Card } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'

/** One position of a hero, and what the piece there gives. */
export const ItemHeroEquipPosAttr = component(
  { width: 608, height: 124 },
  <Card row fill padding={[6, 20, 10, 12]}>
    <ItemEquip name="item_equip" />
    <column width={190} gap={2}>
      <Heading name="txt_name" sample="Mithril Wand" size={24} height={40} />
      <Note name="txt_lock" sample="Hero Lv.7 to unlock" size={20} height={30} />
    </column>
    <Body name="txt_attr" sample="Attack bonus +12%" size={22} align="right" grow={1} height={80} />
  </Card>,
)
