// When events run. Days are numbered as the server's clock numbers them, so the calendar never runs out.

/**
 * Where events that take turns are reached, and how many of them run there at once: in a usual zone, and in the
 * veterans' zone. An area of the home page keeps room for its other entrances.
 */
export const places = {
  hub: [4, Infinity],
  /** The gift panel, and other panels that list entrances. One at a time, since both rank players by what they top up. */
  gifts: [1, Infinity],
  /** The list of timed modes. */
  modes: [3, Infinity],
  /** The gold league's entrance on the home page. */
  league: [1, 1],
  area2: [1, 1],
  area3: [1, Infinity],
  area6: [2, Infinity],
  area7: [1, Infinity],
  area8: [1, Infinity],
  /** The passes of the seasons. Area 6, or the gift panel behind it, has their entrances. */
  pass: [1, 1],
} as const

export type Place = keyof typeof places

/** How far a player has come. */
export interface Stage {
  readonly level?: number
  readonly trophies?: number
  /** On this day of a role it begins in any case. The first is that of its creation. */
  readonly orDay?: number
}

/**
 * When newcomers first meet events that only sell something. Gifts come earlier: the first star at level 3, the pack shop and the
 * funds at 4.
 */
export const FIRST_SALES: Stage = { level: 8, orDay: 5 }
export const LATER_SALES: Stage = { level: 9, orDay: 7 }

/**
 * The events that take turns begin after a newcomer's first week, or earlier for who gets on fast: first those in the hub, then
 * those with a button on the home page, and last those among the gifts. Who plays all day wins some 300 trophies, so that each
 * of the three has a day of its own.
 */
const ON_HOME: Stage = { trophies: 1600, orDay: 9 }
const TURNS_START_AT: Partial<Record<Place, Stage>> = {
  hub: { trophies: 1250, orDay: 8 },
  gifts: { trophies: 1900, orDay: 10 },
  modes: {},
  league: {},
  pass: {},
}

export const stageFor = (when: When): Stage =>
  when.kind === 'turns' ? (TURNS_START_AT[when.place] ?? ON_HOME) : {}

export type When =
  /** Days of a role, of which the first is that of its creation. */
  | { readonly kind: 'role'; readonly from: number; readonly days: number }
  | { readonly kind: 'return'; readonly days: number }
  | { readonly kind: 'weekly'; readonly weekday: number; readonly days: number }
  | { readonly kind: 'monthly' }
  | { readonly kind: 'turns'; readonly place: Place }

/** An event that lasts so long shows no end. */
const DECADE = 3650

export const firstDays = (days: number, from = 1): When => ({ kind: 'role', from, days })
/** In one round: what a role has bought or claimed stays so. */
export const always: When = firstDays(DECADE)
/** From the day on which a role comes back after a long time. */
export const afterReturn = (days: number): When => ({ kind: 'return', days })
/** A new round in every week, from a weekday on: 1 is Monday. */
export const weekly = (weekday = 1, days = 7): When => ({ kind: 'weekly', weekday, days })
/** A new round on the first day of every month. */
export const monthly: When = { kind: 'monthly' }
/**
 * For a week, in turn with the others of its place; those next to each other by their `order` come in different weeks. For
 * veterans all that fit run together, the rest by the day.
 */
export const inTurn = (place: Place): When => ({ kind: 'turns', place })
/** Never by itself: somebody starts it. */
export const byHand: When = firstDays(0)
