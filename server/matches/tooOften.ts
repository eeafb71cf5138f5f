import { singleFor } from '@/utils/single'
import { homeOf } from '../homes'
import type { Caller } from '../net/callers'
import type { Role } from '../roles'
import { now } from '../time'

/** For what a role may do now and then: after so many times there is a pause, which begins anew with each further one. */
function tooOften<Who extends object = Role>(most: number, pauseSeconds: number) {
  const done = new WeakMap<Who, { count: number; until: number }>()
  const lately = (who: Who): number => {
    const { count, until } = done.get(who) ?? { count: 0, until: 0 }
    return now() < until ? count : 0
  }
  return {
    note: (who: Who): void => void done.set(who, { count: lately(who) + 1, until: now() + pauseSeconds }),
    isNow: (who: Who): boolean => lately(who) >= most,
  }
}

/** Whoever tries out rooms' numbers would come into rooms that wait for others. */
export const wrongNumbers = tooOften(5, 60)

/** Whoever leaves before the battle begins sends the other one home. So one player could keep all others from playing. */
export const earlyLeaves = tooOften(3, 120)

/** Whoever only watches wastes a partner's try or ticket. Idlers who always search would be everybody's partners. */
export const idleBattles = tooOften(2, 1800)

/** Whoever has been let down so often meets nobody next: else a crowd that takes turns could do the same. */
export const letDowns = tooOften(2, 120)

/** Who has let a player down, and from where: else one crowd could take turns all evening. */
const desertersOf = singleFor((_: Role) => tooOften(2, 1800))
const crowdsAgainst = singleFor((_: Role) => tooOften<Caller>(3, 1800))

/** Somebody has left the player before there was a battle, has never come, or has only watched. */
export function noteLetDown(role: Role, by: Role | undefined): void {
  letDowns.note(role)
  if (!by) return
  desertersOf(role).note(by)
  const home = homeOf(by)
  // A neighbour is no stranger.
  if (home && home !== homeOf(role)) crowdsAgainst(role).note(home)
}

/** Strangers who take turns can so call off a player's battles for some seconds, and not for a whole evening. */
export function hasLetDown(one: Role, other: Role): boolean {
  const home = homeOf(one)
  return desertersOf(other).isNow(one) || (!!home && crowdsAgainst(other).isNow(home))
}
