/** The `type` of a monster's row. */
export const MonsterType = { normal: 1, elite: 2, boss: 3, unionBoss: 4 } as const

/** Where a monster comes from. It is a digit of its id. */
export const MonsterKind = {
  boss: 1,
  timeline: 2,
  sentByKill: 3,
  bossSummon: 4,
  seaMonster: 5,
  special: 6,
  mythicSummon: 7,
  towerSkill: 8,
  trainerKill: 9,
} as const

export const MonsterAttribute = {
  speed: 1,
  physicalReduce: 2,
  magicReduce: 3,
  hp: 4,
  finalReduce: 10,
  resistDamageChange: 11,
  resistCritrate: 12,
  resistCritDamage: 13,
  /** The first of five, in the order of the elements. */
  resistElement: 14,
  resistSpeed: 19,
  /** The first of five: percent of damage that it takes on top. */
  elementTaken: 20,
  shieldReduce: 25,
} as const

/** What a monster's id is made of. */
export const partsOfGid = (gid: number) => ({
  wave: Math.floor(gid / 100_000),
  kind: Math.floor(gid / 10_000) % 10,
  side: Math.floor(gid / 1000) % 10,
  number: gid % 1000,
})
