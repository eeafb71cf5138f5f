// What client and server agree on about co-op battles.

/**
 * Beside a person, a battle that ends so far before the player's best pays one reward, whatever they wanted: their partner must
 * have let it end, and nobody loses all of a day's rewards, and diamonds, by an idle stranger.
 */
export const paysOnlyOnce = (wave: number, bestWave: number): boolean => wave < bestWave / 3
