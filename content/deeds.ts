/**
 * What players do that tasks and events count, with the numbers by which they tell one deed from another. The server's features
 * report them by `did`.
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
  chatted: { channel: number }
  /** A new player has come by the role's link. */
  invited: object
  /** An apprentice of the role, not the role itself. */
  graduated: object
  donated: { donateType: number }
  /** The count is the share of the rivals in a competition, in percent, who lie behind. */
  reachedAhead: object
  /** The count is the season level. */
  reachedDan: object
  clearedTrial: { chapter: number }
  heldBothCards: object
  /** The count is how many of them the role has bought, in all of its returns. */
  reachedCheaperCards: object
  /** Once a day. */
  streamed: object
  pinnedGame: object
}

/** Deeds of one name; with `where`, only those whose numbers are the given ones, or among them. */
export type DeedFilter = {
  [Name in keyof Deeds]: {
    readonly deed: Name
    readonly where?: { readonly [Key in keyof Deeds[Name]]?: number | readonly number[] }
  }
}[keyof Deeds]
