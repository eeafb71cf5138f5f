// What a battle goes by where no table says it. Both clients of a battle must have the same numbers.

/** A battle always advances by steps of this length, however the frames fall. */
export const TICK_MS = 33

/**
 * How long things take, in battle milliseconds. The battle never waits for an animation: what shows it fits its
 * animations to these times.
 */
export const DURATION = {
  towerBuilding: 400,
  towerAttack: 500,
  towerSkill: 500,
  monsterBorn: 300,
  monsterDie: 400,
  monsterSkill: 500,
  liveItemTouched: 800,
  trapBorn: 50,
  rollerStart: 100,
  playerCast: 300,
  /** Between two waves of a co-op battle. */
  waveBegin: 1500,
} as const

/** Rivals may go on until one of them falls: nobody comes further. */
export const MOST_WAVES = 1000

/** How far above its feet a unit shoots and is hit, in map points. The same for all, since no skeleton is asked. */
export const HEIGHT = { shot: 36, hit: 22 } as const

/** So many heroes fight for a player. */
export const TEAM_SIZE = 5
/** A hero with so many stars merges no further. */
export const HIGHEST_MERGE_LEVEL = 7

/** Both clients draw from the same seeds, which the match deals out: so many different ones. */
export const SEEDS = { count: 100, highest: 10_000 } as const

/** What a camp begins with, and how its summons grow dearer. */
export const LIVES = 3
export const SUMMON_COST = { first: 10, step: 10 } as const

/** The buff that halts a camp's monsters when one of them has cost it a life, and how long it does. */
export const HALT_BUFF = 900002
export const HALT_MS = 3000

/** How long the battle's short phases last, in battle milliseconds. */
export const PHASE = { opening: 1500, bossEntrance: 1500, waveEnd: 1500 } as const

/** The bounds and slopes of the damage's formulas. */
export const DAMAGE = {
  /** The lowest critical rate, in percent. */
  m_critrateMinValue: 0,
  /** A critical hit is never weaker than a plain one. */
  m_critDamageMinValue: 1,
  /** The lowest factor of the damage change. Above 0, so that no resistance makes a monster immortal. */
  m_damageChagePercentMinValue: 0.1,
  /** What a point of element attack above the resistance adds to the element's factor. */
  m_dlement_max: 0.01,
  /** The lowest factor of an element. */
  m_dlement_min: 0.25,
  /** What a point of shield break adds to the factor against shields. */
  m_shieldBreakConfig: 0.01,
} as const

/** However many buffs slow a monster, it keeps this share of its speed. */
export const SLOWEST = 0.2

/** The pool of equipment that the brave trials draw from. */
export const TRIAL_POOL = 1
