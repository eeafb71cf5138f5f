import { component } from '#views'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

/** A hero on the square before the castle, as large as they can be tapped. */
export const ItemHomeFigure = component(
  { width: 76, height: 104 },
  <ItemBoneBase name="bone" center="x" bottom={-42} />,
)
