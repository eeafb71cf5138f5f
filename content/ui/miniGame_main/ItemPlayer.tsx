import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'

/** The hero at the road's end, who shines when a gift comes. */
export const ItemPlayer = component(
  {
    width: 140,
    height: 140,
    passThrough: true,
    transitions: { buff: [{ child: 'shine', property: 'alpha', ms: 700, from: [1], to: [0] }] },
  },
  <>
    <image name="shine" center src={glow(undefined, 260)} alpha={0} />
    <ItemBoneBase name="item_bone" center="x" top={70} scale={1.3} />
  </>,
)
