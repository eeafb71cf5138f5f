import { component } from '#views'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

/** A place in a row of heroes. */
export const card_group_item = component(
  { width: 60, height: 100, passThrough: true },
  <>
    <ItemBoneBase name="item_bone" center="x" top={42} scale={0.75} />
    <ItemBoneBase name="item_blow" center="x" top={18} scale={1.3} />
  </>,
)
