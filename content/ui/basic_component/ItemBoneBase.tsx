import { component } from '#views'

/** Shows one skeleton animation. Its origin is the middle. */
export const ItemBoneBase = component(
  { width: 100, height: 100, passThrough: true },
  <graph name="bone" left={50} top={50} width={1} height={1} />,
)
