import type { Kind } from '../../content/gameEvent'
import { mailAll, type Reached } from '../prizes'
import { kept, type Role } from '../roles'
import type { Round } from './calendar'
import { nameOf, onEvents } from './course'
import { type Run, running, runOf } from './runs'

// Purchases that lead to further prizes of their event. One that was ordered in time counts, also if it is paid for only when
// the round is over.

/** By activity: the round that was over last. */
const lastRounds = kept('last rounds of purchases', (): Record<number, Round> => ({}))

/** Rules for a kind that has such prizes. Gives what counts a purchase for the round that it belongs to. */
export function leadingTo(kind: Kind, reached: (role: Role, run: Run) => Reached<any>) {
  onEvents(kind, {
    reached,
    ended(role, { id, begin, end }) {
      lastRounds(role)[id] = { begin, end }
    },
  })
  return (role: Role, activityID: number, count: (run: Run) => void): void => {
    const current = running(role, activityID)
    const last = lastRounds(role)[activityID]
    const run = current ?? (last && runOf(activityID, last))
    if (!run) return
    count(run)
    // There is no page any more on which the prizes could be taken.
    if (!current) mailAll(role, nameOf(run), () => [reached(role, run)])
  }
}
