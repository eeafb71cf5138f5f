import { component } from '#views'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemEquipSuitAttr } from './ItemEquipSuitAttr'
import { ItemEquipSuitName } from './ItemEquipSuitName'

/** A suit: its hero, its pieces and its effects. */
export const ItemEquipSuit = component(
  { width: 532, height: 348 },
  <Card fill look="warm" padding={[10, 16, 14, 16]} gap={2}>
    <row height={36}>
      <Heading name="suit_name" sample="Royal Set" size={26} grow={1} height={36} />
      <Note name="txt_suit_level" sample="Set bonus Lv.2" align="right" width={260} height={30} />
    </row>
    <Note name="txt_hero_active" sample="Suit effects work when worn by King" size={20} height={28} />
    <list
      name="list_suit_name"
      of={ItemEquipSuitName}
      layout="row"
      align="center"
      scroll={false}
      height={78}
      sample={4}
    />
    <list name="list_suit" of={ItemEquipSuitAttr} stretch selection="none" height={176} sample={4} />
  </Card>,
)
