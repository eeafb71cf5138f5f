import { component } from '#views'
import { EquipGrid } from '../theme/EquipGrid'
import { Empty } from '../theme/lists'
import { Card, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ItemEquip } from './ItemEquip'

/** The pieces that a hero could wear at one position. */
export const ViewHeroEquipWear = component(
  { controllers: { is_have: ['pieces', 'none'] } },
  <Panel title="item_hero_equip_wear_title">
    <Card row>
      <ItemEquip name="item_equip" />
      <column grow={1} gap={4}>
        <Note text="item_hero_equip_wear_current_title" />
        <Heading name="txt_name" sample="Mithril Boomerang" height={40} />
      </column>
    </Card>
    <stack grow={1} height={428}>
      <EquipGrid fill />
      <Empty picture="package" text="hero_item_no_equip_wear" show={{ is_have: 'none' }} />
    </stack>
  </Panel>,
)
