// The formulas of equipment and relics. The pages and the server both count with them.

/** Stands in for the material of any relic. */
export const CHAOS_STONE = 300000
/** Worth one experience; a reset pays in it. */
export const EQUIP_EXP = 5000001
/** Fight value for each level of a hero's relics. */
export const RELIC_LEVEL_VALUE = 30

export interface Progress {
  readonly level: number
  /** Towards the next level. */
  readonly exp: number
}

/** What each level takes to the next. */
export type ExpOfLevel = (level: number) => number

/** What is gained beyond the highest level is lost. */
export function afterGain(from: Progress, gain: number, maxLevel: number, expOf: ExpOfLevel): Progress {
  let { level } = from
  let exp = from.exp + gain
  while (level < maxLevel && exp >= expOf(level)) exp -= expOf(level++)
  return { level, exp: level < maxLevel ? exp : 0 }
}

/** All that was fed to a piece; a reset gives it back. */
export function expSpent({ level, exp }: Progress, expOf: ExpOfLevel): number {
  return Array.from({ length: level }, (_, at) => expOf(at)).reduce((sum, one) => sum + one, exp)
}

/** As food a piece is worth its first level, and all that was fed to it. */
export const expAsFood = (food: Progress, expOf: ExpOfLevel): number => expOf(0) + expSpent(food, expOf)

/** The chaos stones that cover what is missing. */
export const stonesFor = (missing: number, perStone: number): number =>
  Math.max(0, Math.ceil(missing / perStone))

/** How much of its suit a hero wears. */
export interface SuitState {
  readonly pieces: number
  readonly resonance: number
}

export const reaches = (worn: SuitState, needed: SuitState): boolean =>
  worn.pieces >= needed.pieces && worn.resonance >= needed.resonance

/** A suit resounds once all of it is worn, as high as the fewest stars among its pieces. */
export const resonanceOf = (stars: readonly number[], suitSize: number): number =>
  stars.length < suitSize ? 0 : Math.min(...stars)
