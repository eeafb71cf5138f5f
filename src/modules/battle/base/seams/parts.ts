/** Something that takes part in a battle's life from outside the simulation's core. */
export interface BattlePart {
  /** A round opens. */
  begin?(): void
  /** One tick. Only for those that have a place in `BattleLoop`. */
  refresh?(elapsedMs: number): void
  destroy?(): void
}

const NAMES = [
  'drag',
  'modeBuffs',
  'strengthLimits',
  'pveFunctions',
  'equipment',
  'strongAttributes',
  'strongEffects',
  'strongSkills',
  'trophies',
  'trainers',
  'playerSkills',
  'duelSkills',
  'mythicPlusSkills',
  'traps',
  'rollers',
  'unionBoss',
  'helper',
  'popWords',
  'match',
  'arraySelect',
  'resources',
  'reconnect',
  'debugTools',
] as const

export type PartName = (typeof NAMES)[number]

/**
 * Each puts itself here under its name: `parts.traps = PveTrapControl.getInstance()`. When it ticks stands in
 * `BattleLoop`, when it is torn down in `tearDown.ts`.
 */
export const parts: { [Name in PartName]?: BattlePart } = {}

/** In the order of the names, not in that in which they came. */
export function beginParts(): void {
  for (const name of NAMES) parts[name]?.begin?.()
}
