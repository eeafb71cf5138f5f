export const Job = { warrior: 1, mage: 2, archer: 3, support: 4 } as const
export const Gender = { none: 0, male: 1, female: 2 } as const

/** 5 to 8 mean what a hero's own rows make of them. */
export const Attribute = {
  attack: 1,
  interval: 2,
  critRate: 3,
  critDamage: 4,
  aura: 5,
  own: 6,
  highestRank: 7,
  experience: 8,
  attackPercent: 11,
} as const

/** By how many percent each star of a hero who changes the monsters' speed does so. */
export const PACE_PER_STAR = { versus: 1, together: -2 }

/** The hero levels at which skills awaken. */
export const Awakening = { first: 4, second: 10 } as const

export interface Text {
  readonly ch: string
  readonly en: string
}
