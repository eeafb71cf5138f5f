import { item } from '../../content/rows'
import { give, stacksOf } from '../../server/bag'
import { lineUps } from '../../server/lineUps'
import type { Role } from '../../server/roles'

/** The role owns these heroes at this level, and fights with them. */
export function fieldDeck(role: Role, heroIds: readonly number[], level: number): void {
  give(
    role,
    heroIds.map(id => item(id)),
  )
  for (const stack of stacksOf(role)) if (heroIds.includes(stack.id)) stack.level = level
  const { arrays, chosen } = lineUps(role)
  arrays[chosen] = [...heroIds]
}
