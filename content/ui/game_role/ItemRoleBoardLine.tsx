import { component } from '#views'
import { ItemRoleBoard } from './ItemRoleBoard'

/** Map skins side by side. */
export const ItemRoleBoardLine = component(
  { width: 608, height: 232 },
  <list
    name="list"
    of={ItemRoleBoard}
    fill
    layout="row"
    gap={8}
    scroll={false}
    selection="none"
    sample={2}
  />,
)
