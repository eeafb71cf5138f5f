import { component } from '#views'
import { ItemBoneBase } from './ItemBoneBase'

/** A hero who stands there alive, wherever no frame would cut a picture: in celebrations above all. `showHero` fills it. */
export const ItemLiveHero = component(
  { width: 270, height: 270, passThrough: true, controllers: { size: ['usual', 'large'] } },
  <ItemBoneBase name="bone" center="x" bottom={-26} scale={2.1} on={{ size: { large: { scale: 2.8 } } }} />,
)
