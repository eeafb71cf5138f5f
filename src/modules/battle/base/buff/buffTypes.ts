/** The buff types that the battle asks for by name. */
export const BuffType = {
  attack: 1001,
  attackSpeed: 1002,
  critRate: 1003,
  critDamage: 1004,
  damageChange: 1009,
  shapeshift: 1011,
  shield: 1012,
  /** Its holder takes no further buff. */
  immune: 1013,
  noMerge: 1015,
  damageTaken: 1024,
  damageShare: 1025,
  monsterSpeed: 1101,
  /** Shares of the damage that a monster doesn't feel: from skills without an element, and from those with one. */
  armour: 1102,
  ward: 1103,
  /** Percent that it takes on top from an element. */
  fireTaken: 1104,
  iceTaken: 1105,
  earthTaken: 1106,
  lightTaken: 1107,
  darkTaken: 1108,
  skillOnDeath: 1109,
  /** On a monster: its first `paramInt` hits deal 1. */
  firstHitsWeak: 1110,
  skillOnLeaving: 1111,
  damageOverTime: 1201,
  stun: 1202,
  /** A chance to take a share of a monster's hit points. */
  bingo: 1203,
  backToBirth: 1204,
  sleep: 1206,
  trapOnDeath: 1207,
  /** Hits kill what is no boss and has less than so many percent of its hit points. */
  finishOff: 1210,
  moreDamage: 1211,
  moreDamagePercent: 1212,
  finalDamagePercent: 1214,
  buffsMonsters: 1215,
  buffsTowers: 1216,
  damageShareByMonsterType: 1217,
  /** Every hit deals just its value. */
  fixedDamage: 1218,
  burningArtillery: 1219,
  /** Two that multiply the damage for a player skill, and one like `loveDamage`. */
  playerSkillDamage: 1220,
  otherPlayerSkillDamage: 1221,
  loveDamage: 1222,
  otherDamage: 1223,
  lock: 1302,
  /** A monster's skills wait. */
  silenced: 1303,
  untouchable: 1304,
  attackPercent: 2001,
  attackSpeedPercent: 2002,
} as const

/** The buff types that change a tower's attribute, by the attribute and in the order in which they count. */
export const TOWER_BUFF_TYPES: Readonly<Record<number, readonly number[] | undefined>> = {
  1: [1001, 2001],
  2: [1002],
  3: [1003],
  4: [1004],
  5: [1005],
  6: [1006],
  7: [1007],
  8: [1008],
  9: [1009],
  10: [1010],
  11: [1010],
  12: [2002],
  15: [2015],
  21: [1016],
  22: [1017],
  23: [1018],
  24: [1019],
  25: [1020],
  26: [1021],
  27: [1022],
  28: [1023],
  29: [1026],
  43: [1028],
}

/** The buff type that changes a monster's attribute: its speed, its reductions, the damage of each element. */
export const MONSTER_BUFF_TYPE: Readonly<Record<number, number | undefined>> = {
  1: 1101,
  2: 1102,
  3: 1103,
  20: 1104,
  21: 1105,
  22: 1106,
  23: 1107,
  24: 1108,
}

/**
 * What gives a buff: the `effectType` of its row. By it an effect finds its own buffs again, and takes them off. Most have
 * their names from `EffectType`.
 */
export const GivenBy = {
  /** Given anew whenever the board changes. */
  aura: 1,
  wheel: 2,
  unparalleled: 3,
  clock: 4,
  /** Changes the speed of all monsters, and is given anew like an aura. */
  pace: 5,
  anubis: 7,
  sun: 8,
  highSun: 9,
  oxDemon: 11,
  guardDog: 12,
  berserkerSquares: 17,
  berserkerBurst: 18,
  yinYangBuff: 20,
  anubisAwakened: 23,
  guanYuByCount: 27,
  guanYuByLevels: 28,
  buffAtSameLevel: 29,
  /** Goes with the skills that the effect exchanges. */
  extraByKills: 31,
  highSunAwakened: 33,
  buffAtLevelSum: 39,
  gearShield: 44,
  linkGodToNeighbour: 46,
  linkGodToGroup: 47,
  linkGodBuff: 48,
  lichKingSquares: 49,
  tangMonk: 51,
  moraleForm: 53,
  kingsSquares: 54,
  equipCrown: 55,
  vega: 56,
  damagePerHitInARow: 60,
  focus: 171,
  echo: 172,
} as const
