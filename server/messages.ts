import type { Answering } from './answering'
import type { Player } from './player'

/** What a file in `messages/` exports. */
interface Feature {
  /** What the server answers there. */
  messages: Answering[]
  /** Tells a player who comes into the game what the feature keeps of their role. */
  welcome?: (player: Player) => void
}

const features = Object.values(import.meta.glob<Feature>('./messages/*.ts', { eager: true }))

export const answerings = new Map(
  features.flatMap(each => each.messages).map(each => [each.message.id, each]),
)

export function welcome(player: Player): void {
  for (const feature of features) feature.welcome?.(player)
}
