/** The sounds of battles, which other screens borrow. Each has a file of its name. */
export const SoundId = {
  rewards: 48,
  refused: 73,
  summon: 1001,
  merge: 1002,
  levelUp: 1003,
  lifeLost: 1004,
  won: 1005,
  lost: 1006,
  result: 1009,
  lift: 1010,
  putDown: 1011,
  recycle: 1012,
  bossAlarm: 1020,
  newWave: 1021,
  bossLands: 1022,
  bossFalls: 1023,
  monsterFalls: 1024,
  curse: 1025,
  warCry: 1026,
  stoneSkin: 1027,
  chirp: 1028,
  count: 1030,
  promoted: 1031,
  lastSecond: 1032,
  heartbeat: 1033,
  shackles: 1034,
  mends: 1035,
  swaps: 1036,
  cast: 1037,
  // The usual impacts, of which one is drawn.
  thud: 2001,
  knock: 2002,
  pat: 2003,
  // What heroes throw and shoot, and how it strikes.
  swish: 2010,
  twang: 2011,
  spell: 2012,
  launch: 2013,
  wind: 2014,
  boom: 2020,
  slash: 2021,
  drip: 2022,
  clang: 2023,
  chime: 2024,
  rumble: 2025,
  zap: 2026,
  sizzle: 2027,
  tinkle: 2028,
  squelch: 2029,
} as const

/** In a skill's row: any of the usual impacts. */
export const ANY_IMPACT = -1

export const ChestSound = {
  opens: 74,
  card: 75,
  legend: 78,
  coins: 13001,
  landing: 13002,
  newHero: 13003,
} as const

/** Of the search for a battle. */
export const MatchSound = { search: 41, rival: 42, partner: 52 } as const

/** The sounds of draws from events' boards. */
export const DrawSound = { tick: 854001, win: 854002, splash: 854003, grand: ChestSound.legend } as const
