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

/** The counts that a hero's card can show in a battle. */
export const Badge = {
  monkeyKing: 3,
  anubis: 4,
  monsterSpeed: 5,
  meanLevel: 6,
  gathered: 1,
  levelUps: 8,
  demonHunter: 9,
  levelSum: 10,
  boxer: 11,
  runes: 12,
  artillery: 14,
  monk: 15,
  frozen: 16,
  copies: 17,
  ingots: 18,
  spirits: 19,
  love: 21,
  morale: 22,
  eaten: 23,
  gourds: 24,
} as const

/** The hero levels at which skills awaken. */
export const Awakening = { first: 4, second: 10 } as const

export interface Text {
  readonly ch: string
  readonly en: string
}

/** The colour of people's hands. */
export const HUMAN = '#ffc02e'
