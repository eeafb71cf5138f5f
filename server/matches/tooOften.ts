import { singleFor } from '@/utils/single'
import type { Role } from '../roles'
import { now } from '../time'

/** For what a role may do now and then: after so many times there is a pause, which begins anew with each further one. */
function tooOften(most: number, pauseSeconds: number) {
  const done = new WeakMap<Role, { count: number; until: number }>()
  const lately = (role: Role): number => {
    const { count, until } = done.get(role) ?? { count: 0, until: 0 }
    return now() < until ? count : 0
  }
  return {
    note: (role: Role): void => void done.set(role, { count: lately(role) + 1, until: now() + pauseSeconds }),
    isNow: (role: Role): boolean => lately(role) >= most,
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

/** Who has let a player down. */
const desertersOf = singleFor((_: Role) => tooOften(2, 1800))

/** Somebody has left the player before there was a battle, has never come, or has only watched. */
export function noteLetDown(role: Role, by: Role | undefined): void {
  letDowns.note(role)
  if (by) desertersOf(role).note(by)
}

/** Strangers who take turns can so call off a player's battles for some seconds, and not for a whole evening. */
export const hasLetDown = (one: Role, other: Role): boolean => desertersOf(other).isNow(one)
