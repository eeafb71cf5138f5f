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
  /** What its equipment adds, in hundredths. Counts for the own camp where `attr` doesn't. */
  readonly equipAttr?: HeroSetup['attr']
  readonly weapon?: { readonly id: number; readonly level: number }
  /** The skills that its owner has put on it. */
  readonly superSkills?: readonly number[]
}

export interface PlayerSetup {
  /** In decimal digits. */
  readonly roleID: string
  readonly score: number
  /** The best that it has ever been; absent: the present one. */
  readonly maxScore?: number
  /** The robot configuration by which this client plays the camp. Absent: a person plays it. */
  readonly aiid?: number
  readonly mapSkinID?: number
  /** Critical damage in percent that all heroes and map skins give together. Counts like a hero's `equipAttr`. */
  readonly critValue?: number
  readonly fightPower?: number
  readonly heroes: readonly HeroSetup[]
  readonly runes?: readonly number[]
  readonly finalRunes?: readonly { readonly runeId: number; readonly level: number }[]
  readonly runeUnionLevel?: number
  /** Ids of what gems, equipment and the trainer grant: attributes, skills, effects, the player skill. */
  readonly pveFunctions?: readonly number[]
  /** The trainer's attributes in hundredths, by their type. Absent: there is no trainer. */
  readonly trainerData?: Readonly<Record<number, number>>
}

/**
 * All that a battle begins from, as plain data. The same setup and the same actions at the same ticks give the same
 * battle on every machine, so the battle asks neither bag nor match nor role: whoever starts it writes down here what it
 * needs.
 */
export interface BattleSetup {
  readonly fightType: number
  readonly fightPattern: number
  readonly netMod: number
  /** The side of this client's player. */
  readonly homeaway: number
  /** In a roguelike battle, the id of its battle row. */
  readonly campaignId: number
  /** The hundred seeds that both clients share. Absent: they follow from `chanceSeed`. */
  readonly seeds?: readonly number[]
  /** Begins `chance`, the draws that only this client makes. */
  readonly chanceSeed: number
  /** Camp 1, camp 2. */
  readonly players: readonly [PlayerSetup, PlayerSetup]
  /** The battle began earlier, and is restored. */
  readonly isReconnect?: boolean
  /** The player's level of the tutorial. With a `bossTime` of 0 no boss comes. */
  readonly guide?: {
    readonly isFirstLevel: boolean
    readonly bossTime: number
    readonly extraHeroes?: readonly HeroSetup[]
  }
  /** Mythic plus: which of the skin's maps is played, from 1. */
  readonly mythicMap?: number
  /** Mythic plus: the key that both partners play. */
  readonly mythicKey?: { readonly keyID: number; readonly keyLevel: number }
  /** Multiplies the strength of every wave: one script serves the levels of a mode. */
  readonly hardness?: number
  /** Rules that a mode lays over the battle for both sides: ids of scene buffs, and of the co-op event's buffs. */
  readonly sceneBuffs?: readonly number[]
  readonly activityBuffs?: readonly number[]
  /** Of a guild or a bounty. A bounty's level and hit points stand in its row. */
  readonly boss?: {
    readonly bossID: number
    readonly bossLevel?: number
    readonly bossHP?: number
    readonly bossMaxHP?: number
  }
  /** Of a duel match: its spirit, and the fight value of both partners together. */
  readonly duel?: { readonly evilId: number; readonly fightPower: number }
  /** The player's settings for what is shown. */
  readonly damageType?: number
  readonly weakenEffect?: number
}
