import { dice } from './dice'
import { isOnline, type Kept, type Role, worldOf } from './roles'
import { asAt, dayOf, isRecalling, logged, now, startOf, weekOf } from './time'
import type { World } from './world'

// What features keep, of a role or of a whole zone, and for how long.

/** Data with all their fields: made by this version, or looked over. */
const complete = new WeakSet<object>()

/**
 * What a feature keeps. Data that an older version has stored get the fields that are new since then, as `make` fills them.
 * So nobody may delete such a field: it would come back. Entries by number are no fields.
 */
export function heldOrMade<T>(held: T | undefined, make: () => T): T {
  if (held && complete.has(held)) return held
  const data = held ?? make()
  complete.add(data as object)
  // Not before, since what is made may ask for the same data.
  if (held) addFields(held, dice.aside(make) as object)
  return data
}

function addFields(held: object, made: object): void {
  const own = held as Record<string, unknown>
  for (const [name, first] of Object.entries(made)) {
    if (/^\d/.test(name)) continue
    if (!(name in own)) own[name] = first
    else if (isObject(own[name]) && isObject(first)) addFields(own[name], first)
  }
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

const names = new Set<string>()

function keeper<Owner extends { kept: Kept }, T>(name: string, make: (owner: Owner) => T) {
  if (names.has(name)) throw new Error(`Two features keep their data under the name "${name}".`)
  names.add(name)
  return (owner: Owner, world: World): T => {
    world.changed()
    const data = heldOrMade(owner.kept[name] as T | undefined, () => make(owner))
    owner.kept[name] = data
    return data
  }
}

/**
 * Declares what a feature keeps of every role, as plain data; what is changed in them is saved. They are made at
 * their first use, so roles that are older than the feature get them too.
 *
 *     const mailbox = kept('mail', () => ({ mails: [] as Mail[] }))
 *     mailbox(role).mails.push(mail)
 */
export function kept<T>(name: string, make: (role: Role) => T): (role: Role) => T {
  const of = keeper(name, make)
  return role => of(role, worldOf(role))
}

/** The last day and week of which a role has heard. */
export const calendarOf = kept('calendar', () => ({ day: 0, week: 0 }))

/** The last second of the day on which a role was last played. */
export const eveningOf = (role: Role): number => startOf((calendarOf(role).day || dayOf()) + 1) - 1

type Settle<T> = (role: Role, data: T, period: number) => void

type Period = number | string
const order = new Intl.Collator('en', { numeric: true })

/**
 * Whether data of one period are those of another. All that begins anew asks this, so that nothing gives way to what is
 * older: who recalls an earlier time finds what has begun since then as it is. Of a period with parts, as "5 12", the first
 * counts most.
 */
export const stillHolds = (period: Period | undefined, wanted: Period): boolean =>
  period === wanted || (isRecalling() && period !== undefined && order.compare(`${period}`, `${wanted}`) > 0)

interface Periodic<T> {
  (role: Role): T
  /** What a period that is over has left, as long as the role has not begun the next one. */
  of(role: Role, period: number): T | undefined
  /** For prizes of another feature that end with this period. */
  whenOver(settle: Settle<T>): void
}

/** For data that only count, limit or offer something: nothing in them waits to be claimed when their time ends. */
export const owesNothing = 'nothing'

/** A trap for mistakes: data that remember what is `taken` or `claimed` owe something, so `owesNothing` doesn't fit them. */
export type Owes<T, Otherwise> =
  Otherwise | (T extends { taken: unknown } | { claimed: unknown } ? never : typeof owesNothing)

const evenings: ((role: Role) => void)[] = []
const endings: ((role: Role) => void)[] = []

/** Has something done first of all on a role's new day, as if it were still the last second of the old one. */
export const onEvening = (work: (role: Role) => void): void => void evenings.push(work)

/** Has something done before all else of a role's new day, while everything still is as the old one has left it. */
export const beforeNewDay = (settle: (role: Role) => void): void => void endings.push(settle)

/** `evening` is the last second of the last day on which the role was played. */
export function endOldDay(role: Role, evening: number): void {
  for (const work of evenings) logged('An evening', () => asAt(evening, () => work(role)))
  for (const settle of endings) logged('The end of a day', () => settle(role))
}

/**
 * Like `kept`, but made anew whenever the period is another one: a day, a season, a round of an event. `settle` sees what
 * was kept in a period that is over, once, before it is forgotten: it mails what the player has not claimed (`mailLeft`).
 */
export function keptFor<T>(
  name: string,
  periodOf: (role: Role) => number,
  make: (role: Role) => T,
  settle: NoInfer<Owes<T, Settle<T>>>,
): Periodic<T> {
  const fresh = (role: Role) => ({ period: periodOf(role), data: make(role) })
  const stored = kept(name, fresh)
  const settlers = settle === owesNothing ? [] : [settle as Settle<T>]
  const current = (role: Role): T => {
    const held = stored(role)
    const { data, period } = held
    if (stillHolds(period, periodOf(role))) return data
    // Who plays on after midnight, until a video or a payment is over, must not lose the old day by the look of others.
    if (isOnline(role) && eveningOf(role) < now()) return asAt(eveningOf(role), () => current(role))
    Object.assign(held, fresh(role))
    for (const each of settlers) each(role, data, period)
    return held.data
  }
  beforeNewDay(role => void (settlers.length && name in role.kept && current(role)))
  return Object.assign(current, {
    of: (role: Role, period: number) =>
      name in role.kept && stored(role).period === period ? stored(role).data : undefined,
    whenOver: (also: Settle<T>) => void settlers.push(also),
  })
}

export const keptDaily = <T>(name: string, make: (role: Role) => T, settle: NoInfer<Owes<T, Settle<T>>>) =>
  keptFor(name, () => dayOf(), make, settle)

export const keptWeekly = <T>(name: string, make: (role: Role) => T, settle: NoInfer<Owes<T, Settle<T>>>) =>
  keptFor(name, () => weekOf(), make, settle)

/** Like `kept`, for what all roles of a zone have in common: guilds, the chat. Ask with the world or any role in it. */
export function shared<T>(name: string, make: (world: World) => T): (where: World | Role) => T {
  const of = keeper(`shared ${name}`, make)
  return where => {
    const world = worldOf(where)
    return of(world, world)
  }
}
