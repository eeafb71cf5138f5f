import type { Fighter } from '../fighters'
import { shared } from '../kept'
import { type Role, worldOf } from '../roles'
import { dayOf, now } from '../time'
import type { World } from '../world'
import type { RoundsData } from './Rounds'

// A match from its making until everybody is paid. It is plain data, and outlasts the server's process.

/** What a player has asked for. Nothing of it can be trusted. */
export interface Wish {
  readonly fightType: number
  readonly params: readonly number[]
  readonly banPick: number
  readonly arrayGroup: number
  /** Absent in the queue. */
  readonly room?: 'host' | 'guest'
}

export interface Seat<Note = unknown> {
  fighter: Fighter
  /** A robot has that of its player. */
  readonly wish: Wish
  /** Shown to the fight server. Robots have none. */
  readonly token?: string
  /** What the mode's `enter` gave; a robot has that of its player. */
  readonly note: Note
  teams?: Readonly<Record<number, Fighter['heroes']>>
  /** What each of these teams wears, where that differs from the fighter's. */
  kits?: Readonly<Record<number, Pick<Fighter, 'gear' | 'gem'>>>
  /** The fight server's verdict, until it is paid. */
  isWon?: boolean
  hasGivenUp?: boolean
  /** How long its battle had lasted, as the fight server has counted. */
  playedSeconds?: number
  /** Was away when the fight ended for the other one. */
  hasLeft?: boolean
  isSettled?: boolean
}

export interface Match<Note = unknown> {
  readonly fightType: number
  readonly netMod: number
  readonly seeds: readonly number[]
  /** Home first. */
  readonly seats: readonly Seat<Note>[]
  /** The players have been told of it. Before that it is in ban-pick. */
  isTold: boolean
  /** When it was made, in UTC seconds. Those of earlier versions don't know. */
  readonly made?: number
  /** When a client last played it, in UTC seconds. */
  seen: number
  /** When its battle, or its running round, can have begun at the earliest, in UTC seconds. */
  begun?: number
  /** From 0. */
  wave: number
  /**
   * Of a fight that has begun on the fight server. By seat: the lives, and the monsters that have cost any in this
   * round. When its time is up (0: never). The monsters that have died, by their types. By seat: how hard its
   * heroes have hit the great boss.
   */
  fight?: {
    lives: (number | null)[]
    arrived?: number[][]
    endTime: number
    kills?: Record<number, number>
    harm?: number[]
  }
  rounds?: RoundsData
  /** A client has sent one of its running round. It is kept apart (`scenes.ts`). */
  hasScene?: boolean
}

/** All that are not yet paid. */
export const matches = shared('matches', (): Match[] => [])

export const isPerson = (seat: Seat): boolean => !!seat.token

export const seatOf = <Note>(match: Match<Note>, role: Role): Seat<Note> =>
  match.seats.find(({ fighter }) => fighter.id === role.id)!

export const otherOf = <Note>(match: Match<Note>, seat: Seat<Note>): Seat<Note> | undefined =>
  match.seats.find(each => each !== seat)

/** Nothing for a robot, whose id may be anybody's. */
export const roleAt = (world: World, seat: Seat): Role | undefined =>
  isPerson(seat) ? world.find(seat.fighter.id) : undefined

/** A role has at most one. */
export const openMatchOf = (role: Role): Match | undefined =>
  matches(role).find(({ seats }) =>
    seats.some(seat => isPerson(seat) && !seat.isSettled && seat.fighter.id === role.id),
  )

/** The role is in a battle of an earlier day. What has ended since then lasts for the role until that battle is paid. */
export function isInLateMatch(role: Role): boolean {
  const { made = now() } = openMatchOf(role) ?? {}
  return dayOf(made) < dayOf()
}

/** The seconds that the battle, or its running round, can have lasted. */
export const secondsOf = ({ begun = 0 }: Match): number => Math.max(0, now() - begun)

/** Of a race: how many monsters of this type have died. */
export const killsOf = ({ fight }: Match, monsterType: number): number => fight?.kills?.[monsterType] ?? 0

/** Tells it from all others. */
export const nameOf = ({ seeds }: Match): string => String(seeds)

export function forgetMatch(world: World, match: Match): void {
  const all = matches(world)
  all.splice(all.indexOf(match), 1)
  delete world.scenes[nameOf(match)]
}

/** The role is done with its match, which goes with its last player. */
export function leaveMatch(role: Role, match: Match): void {
  const all = matches(worldOf(role))
  seatOf(match, role).isSettled = true
  if (all.includes(match) && match.seats.every(seat => seat.isSettled || !isPerson(seat)))
    forgetMatch(worldOf(role), match)
}
