import type { Kind } from '../../content/gameEvent'
import type { Deed } from '../deeds'
import type { Feature } from '../features'
import { mailAll, type Reached } from '../prizes'
import type { Role } from '../roles'
import { asAt, now } from '../time'
import { nameOf } from './course'
import { type Run, running, runsOf } from './runs'

export type Purchase = Extract<Deed, { name: 'recharged' }>

/** The rounds in which it was ordered, or else those that run when it is paid. */
export function roundsOfOrder(role: Role, { ordered = now() }: Purchase, kind?: Kind): Run[] {
  const then = asAt(Math.min(ordered, now()), () => runsOf(role, kind))
  return then.length ? then.map(run => running(role, run.id) ?? run) : runsOf(role, kind)
}

/**
 * The hook for a kind in which purchases lead to further prizes. What was ordered in time counts, also if it is paid only
 * when the round is over: then there is no page any more on which the prizes could be taken, and they come by mail.
 */
export const countingPurchases =
  (
    kind: Kind,
    reached: (role: Role, run: Run) => Reached<any>,
    count: (role: Role, run: Run, purchase: Purchase) => void,
  ): Required<Feature>['deed'] =>
  (role, deed) => {
    if (deed.name !== 'recharged') return
    for (const run of roundsOfOrder(role, deed, kind)) {
      count(role, run, deed)
      if (run.end <= now()) mailAll(role, nameOf(run), () => [reached(role, run)])
    }
  }
