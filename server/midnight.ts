import { catchUp } from './days'
import { holdsDay } from './heldDays'
import type { Game, Player } from './player'
import { after, dayOf, logged, TICK_MS } from './time'

/**
 * After midnight, begins the new day of all who are playing: one after the other, and of each after what they have begun
 * before it. Gives the function that stops this.
 */
export function watchMidnight({ players }: Game): () => void {
  let day = dayOf()
  let waiting: Player[] = []
  let cancel = after(0, function look() {
    if (day !== dayOf()) waiting = [...players.values()]
    day = dayOf()
    waiting = waiting.filter(({ isPresent }) => isPresent)
    const next = waiting.find(player => !holdsDay(player))
    waiting = waiting.filter(player => player !== next)
    if (next) logged('A new day', () => catchUp(next.role))
    cancel = after(TICK_MS, look)
  })
  return () => cancel()
}
