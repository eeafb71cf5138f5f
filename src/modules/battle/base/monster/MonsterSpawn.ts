/** Those against elements are points; the others are percent. */
export interface Resistances {
  resistDamageChange: number
  resistCritrate: number
  resistCritDamage: number
  resistElementFire: number
  resistElementIce: number
  resistElementEarth: number
  resistElementLight: number
  resistElementDark: number
  resistSpeed: number
  shieldReduce: number
}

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

/** Takes over the resistances; those that `from` lacks become 0. One by one: many monsters come and go in a tick. */
export function copyResistances(from: Partial<Resistances>, to: Resistances): void {
  to.resistDamageChange = from.resistDamageChange ?? 0
  to.resistCritrate = from.resistCritrate ?? 0
  to.resistCritDamage = from.resistCritDamage ?? 0
  to.resistElementFire = from.resistElementFire ?? 0
  to.resistElementIce = from.resistElementIce ?? 0
  to.resistElementEarth = from.resistElementEarth ?? 0
  to.resistElementLight = from.resistElementLight ?? 0
  to.resistElementDark = from.resistElementDark ?? 0
  to.resistSpeed = from.resistSpeed ?? 0
  to.shieldReduce = from.shieldReduce ?? 0
}
