/** `rights` of the special-rights table: the prize that a legend gem adds to. */
export const GemRight = { monthCard: 1, luxuryCard: 2, victory: 4 } as const
/** The group of exchanges that break shards up. */
export const SHARD_TRADES = 825200
