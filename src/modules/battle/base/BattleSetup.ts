/** A hero as it is brought into a battle. */
export interface HeroSetup {
  readonly heroID: number
  /** In decimal digits. */
  readonly heroUUID?: string
  /** Its level outside the battle. */
  readonly level: number
  readonly skinGroupID?: number
  /** All that its owner has made of it, in hundredths. Absent: the tables' own values. */
  readonly attr?: readonly { readonly type: number; readonly value: number }[]
}

export interface PlayerSetup {
  /** In decimal digits. */
  readonly roleID: string
  readonly score: number
  /** The robot configuration by which this client plays the camp. Absent: a person plays it. */
  readonly aiid?: number
  readonly mapSkinID?: number
  readonly heroes: readonly HeroSetup[]
}

/**
 * All that a battle begins from, as plain data. The same setup and the same actions at the same ticks give the same
 * battle on every machine, so the battle asks neither bag nor match nor role: who starts it writes down here what it needs.
 */
export interface BattleSetup {
  readonly fightType: number
  readonly fightPattern: number
  readonly netMod: number
  /** The side of this client's player. */
  readonly homeaway: number
  readonly campaignId: number
  /** The hundred seeds that both clients share. */
  readonly seeds: readonly number[]
  /** Begins `chance`, the draws that only this client makes. */
  readonly chanceSeed: number
  /** Camp 1, camp 2. */
  readonly players: readonly [PlayerSetup, PlayerSetup]
}
