import { component } from '#views'
import { ItemFightValueRight } from '../basic_component/ItemFightValueRight'
import { Heading, Note } from '../theme/texts'
import { ItemEquip } from './ItemEquip'

/** A piece with its name, who can wear it and its fight value. */
export const ItemEquipSummary = component(
  { width: 532, height: 104 },
  <row fill gap={12}>
    <ItemEquip name="item_equip" />
    <column grow={1} gap={4}>
      <Heading name="txt_name" sample="Mithril Boomerang" height={40} />
      <Note name="txt_job_info" sample="Weapon · Archer" height={30} />
    </column>
    <ItemFightValueRight name="itemFightValue" width={140} />
  </row>,
)
