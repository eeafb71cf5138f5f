// The numbers by which tables, messages and code name things in a battle.

/** Camp 1 is always this client's player. */
export const Camp = { own: 1, other: 2 } as const
export const CAMPS = [Camp.own, Camp.other] as const

/** How both clients and the server name a camp. */
export const Side = { home: 1, away: 2 } as const

/** The other one of two camps or sides. */
export const opposite = (campOrSide: number): number => 3 - campOrSide

export const NetMod = { offline: 0, robot: 1, online: 2 } as const

export const RoleType = {
  tower: 1,
  monster: 2,
  bullet: 3,
  point: 4,
  trap: 5,
  liveItem: 6,
  roller: 7,
  rune: 8,
  playerSkill: 9,
  heroWeapon: 10,
  trainer: 11,
  duelSkill: 12,
} as const

export const BattleState = {
  start: 1,
  selectArray: 2,
  monsters: 3,
  boss: 4,
  failed: 5,
  won: 6,
  end: 8,
  waveEnd: 9,
} as const

export const TowerState = {
  rest: 1,
  building: 2,
  attack: 3,
  /** Its skill clocks run, but begin nothing new. */
  waiting: 4,
  afterAttack: 5,
  /** Its skill clocks stand still. */
  halted: 6,
  removal: 7,
  locked: 8,
  skill: 9,
} as const

export const MonsterState = { walk: 1, die: 2, idle: 3, pass: 4, sing: 5, skill: 6, born: 7 } as const

export const TrapState = { rest: 1, born: 2, skill: 3, die: 4 } as const

export const RollerState = { start: 1, move: 2, end: 3 } as const

export const LiveItemState = { idle: 1, touched: 2 } as const

export const BulletState = { lost: 2, boom: 3, end: 4, fly: 5, impact: 7 } as const

/** `releaseType` of a player skill that needs a hero on the board. */
export const NEEDS_TOWER = 2

/** Why a camp's energy changes, as the fight server is told. */
export const SpReason = {
  summon: 1,
  levelUp: 2,
  risen: 3,
  monsterArrived: 6,
  start: 10,
  monsterDrop: 15,
  food: 16,
  joker: 17,
  waveBonus: 18,
  interval: 21,
  /** By an effect, or by something that the player has tapped. */
  granted: 22,
  spent: 23,
  matched: 24,
  perPiece: 28,
  stolen: 29,
} as const

/** Further details that go with some of these reasons. */
export const SpKind = { risen: 1, sceneBuff: 19, merge: 26 } as const
