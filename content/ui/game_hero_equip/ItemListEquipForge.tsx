import { component } from '#views'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ItemEquip } from './ItemEquip'

/** One cost of a star, and how much of it there is. */
export const ItemListEquipForge = component(
  { width: 150, height: 140 },
  <column fill align="center" gap={4}>
    <ItemEquip name="equip" />
    <ProgressCommon name="pro_bar" width={150} sample={{ title: '0/2' }} />
  </column>,
)
