import { tellFeatures } from './features'
import type { Role } from './roles'

/**
 * What roles do, and the numbers by which one deed differs from the next. Whoever makes it happen calls `did`;
 * tasks and events count. A feature declares deeds of its own in its own file:
 *
 *     declare module '../deeds' { interface Deeds { harvested: { crop: number } } }
 */
export interface Deeds {
  /** Once a day. */
  came: object
  signedIn: object
  /** A battle to its end, won or not. */
  fought: { fightType: number }
  won: { fightType: number }
  /** The count is the wave that the battle came to. `begun`: when it began, in UTC seconds. */
  reachedWave: { fightType: number; begun?: number }
  summoned: { fightType: number; hero: number }
  merged: { fightType: number; hero: number }
  killed: { fightType: number; monsterType: number }
  /** The count is what the role has now. */
  reachedScore: object
  reachedLevel: object
  gained: { item: number }
  gainedMedals: object
  spent: { item: number }
  /** In a draw of the shop or of an event, which `pool` names. */
  drew: { pool: number }
  tookTask: { task: number }
  /** `item` is 0 for a chest that is none of the bag's. */
  openedChest: { item: number }
  /** `exchange` is 0 for what isn't sold by a row of exchanges. */
  bought: { exchange: number }
  /** The count is the price. `ordered`: when, in UTC seconds, if not just now. */
  recharged: { recharge: number; ordered?: number }
  raisedHero: { hero: number; level: number }
  watchedAd: { advert: number }
}

export type Deed = {
  [Name in keyof Deeds]: { readonly name: Name; readonly count: number } & Deeds[Name]
}[keyof Deeds]

/** Deeds of one name; with `where`, only those whose numbers are the given ones, or among them. */
export type DeedFilter = {
  [Name in keyof Deeds]: {
    readonly deed: Name
    readonly where?: { readonly [Key in keyof Deeds[Name]]?: number | readonly number[] }
  }
}[keyof Deeds]

export const fits = (deed: Deed, { deed: name, where = {} }: DeedFilter): boolean =>
  deed.name === name &&
  Object.entries(where).every(([key, wanted]) =>
    ([wanted].flat() as unknown[]).includes(deed[key as keyof Deed]),
  )

let isNoticed = true

/** Announces a deed: `did(role, 'won', { fightType })`, `did(role, 'spent', { item, count })`. */
export function did<Name extends keyof Deeds>(
  role: Role,
  name: Name,
  ...[about]: object extends Deeds[Name] ? [{ count?: number }?] : [Deeds[Name] & { count?: number }]
): void {
  const deed = { name, count: 1, ...about } as Deed
  if (isNoticed && deed.count > 0) tellFeatures('deed', role, deed)
}

/** What happens in `work` counts for nothing. */
export function unnoticed(work: () => void): void {
  const before = isNoticed
  isNoticed = false
  try {
    work()
  } finally {
    isNoticed = before
  }
}
