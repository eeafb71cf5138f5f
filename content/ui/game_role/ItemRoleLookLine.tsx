import { component } from '#views'
import { ItemRoleLook } from './ItemRoleLook'

/** Looks side by side. */
export const ItemRoleLookLine = component(
  { width: 608, height: 172 },
  <list name="list" of={ItemRoleLook} fill layout="row" gap={8} scroll={false} selection="none" sample={4} />,
)
