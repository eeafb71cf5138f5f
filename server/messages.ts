import type { Given } from '@/common/net/Message'
import type { PTCL_S_Role_SynRoleData } from '@/modules/protocol/login'
import type { Answering } from './answering'
import type { Player } from './player'

export type RoleData = Given<PTCL_S_Role_SynRoleData>

/** What a file in `messages/` exports. */
interface Feature {
  /** What the server answers there. */
  messages: Answering[]
  /** What the feature adds to the role's data, which a player gets first when they come into the game. */
  roleData?: (player: Player) => RoleData
  /** Tells a player who comes into the game what the feature keeps of their role. */
  welcome?: (player: Player) => void
  /** Sees to what time has done to a role, whenever its client says that it is still there. */
  heartbeat?: (player: Player) => void
}

const features = Object.values(import.meta.glob<Feature>('./messages/*.ts', { eager: true }))

export const answerings = new Map(
  features.flatMap(each => each.messages).map(each => [each.message.id, each]),
)

export function wholeRoleData(player: Player): RoleData {
  return Object.assign({}, ...features.map(feature => feature.roleData?.(player)))
}

export function welcome(player: Player): void {
  for (const feature of features) feature.welcome?.(player)
}

export function heartbeat(player: Player): void {
  if (player.chosen) for (const feature of features) feature.heartbeat?.(player)
}
