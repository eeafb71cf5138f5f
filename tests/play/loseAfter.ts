import { answerings } from '../../server/messages'
import type { NodeGame } from './startGame'

/** Longer than the server waits for a player who is away. */
const AWAY_MS = 8 * 60_000
/** For the new login, and what is caught up after it. */
const RETURN_MS = 5000

/**
 * The connection breaks as soon as the server has done what `ask` asks by this message, and the player has to log in anew.
 */
export async function loseAfter(game: NodeGame, message: { id: number }, ask: () => unknown): Promise<void> {
  const entry = answerings.get(message.id)!
  const { answer } = entry
  entry.answer = (...asked) => {
    entry.answer = answer
    game.isOffline = true
    setTimeout(() => game.cutLine())
    return answer(...asked)
  }
  await ask()
  await returnLate(game)
}

/** A player without a line finds one only after the server has given them up. */
export async function returnLate(game: NodeGame): Promise<void> {
  await game.wait(AWAY_MS)
  game.isOffline = false
  await game.wait(RETURN_MS)
  await game.reachHome()
}
