const RESISTANCES = [
  'resistDamageChange',
  'resistCritrate',
  'resistCritDamage',
  'resistElementFire',
  'resistElementIce',
  'resistElementEarth',
  'resistElementLight',
  'resistElementDark',
  'resistSpeed',
  'shieldReduce',
] as const

/** Those against elements are points; the others are percent. */
export type Resistances = Record<(typeof RESISTANCES)[number], number>

/** In what a monster differs from its row. The first five are the row's if they are absent or -1; the others 0. */
export interface MonsterValues extends Partial<Resistances> {
  hp?: number
  sp?: number
  /** Points a second. */
  speed?: number
  /** Shares of 1, like `finalReduce`. */
  physicalReduce?: number
  magicReduce?: number
  finalReduce?: number
  shield?: number
  trophy?: number
  rageValue?: number
}

/** A monster that is to be added. */
export interface MonsterSpawn extends MonsterValues {
  id: number
  homeaway: number
  /** A `MonsterKind`, from which it gets its id unless it brings a `gid`. */
  kind: number
  gid?: number
  /** The state in which it begins. Absent: it appears at the start of its path. */
  state?: number
  distance?: number
  /** Absent: drawn. */
  attackLv?: number
}

/** Takes over the resistances; those that `from` lacks become 0. */
export function copyResistances(from: Partial<Resistances>, to: Resistances): void {
  for (const name of RESISTANCES) to[name] = from[name] ?? 0
}
