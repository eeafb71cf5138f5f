import { component } from '#views'

/** A shot on the road. */
export const ItemBullet = component(
  { width: 40, height: 40, passThrough: true },
  <loader name="loader_icon" fill />,
)
