import { catchUp } from './days'
import { holdsDay } from './heldDays'
import type { Caller } from './net/callers'
import type { Game, Player } from './player'
import { after, dayOf, pieceByPiece } from './time'

/**
 * At midnight, begins the new day of all who are playing: one after the other, and of each after what they have begun before
 * it. Gives the function that stops this.
 */
export function watchMidnight({ players }: Game): () => void {
  let day = dayOf()
  let waiting: Player[] = []
  let cancel = after(0, function look() {
    if (day !== dayOf()) {
      waiting = inTurns([...players.values()].filter(({ isPresent }) => isPresent))
      for (const player of waiting) player.isDayDue = !holdsDay(player)
    }
    day = dayOf()
    waiting = waiting.filter(({ isPresent }) => isPresent)
    const next = waiting.find(player => !holdsDay(player))
    waiting = waiting.filter(player => player !== next)
    const begin = () => {
      if (!next) return
      next.isDayDue = false
      catchUp(next.role)
    }
    cancel = pieceByPiece('A new day', begin, look)
  })
  return () => cancel()
}

/** First one of each address, then the second: nobody waits for a crowd elsewhere. */
function inTurns(players: readonly Player[]): Player[] {
  const places = new Map<Caller, number>()
  const placeOf = new Map<Player, number>()
  for (const player of players) {
    const place = places.get(player.caller) ?? 0
    places.set(player.caller, place + 1)
    placeOf.set(player, place)
  }
  return players.toSorted((a, b) => placeOf.get(a)! - placeOf.get(b)!)
}
