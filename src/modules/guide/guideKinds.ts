/** What a step does: its `guideType`. */
export const GuideType = {
  click: 1,
  towerUpgrade: 2,
  drag: 3,
  pve: 4,
  skillDrag: 5,
  delay: 6,
  panelOpen: 7,
  condition: 8,
  levelupCheck: 9,
  autoBuild: 10,
  autoPanel: 11,
  /** A tip that waits for a beaten monster on its way to the rival. */
  sentMonster: 12,
  /** A click during which the home page leaves its season strip as it is. */
  seasonClick: 32,
  over: 39,
  tips: 40,
  merge: 42,
  /** Leads out of the battle without an end screen. */
  battleResult: 43,
} as const

/** They only say something: a tap anywhere goes on, also one at what they point at. */
export const TIPS: readonly number[] = [GuideType.tips, GuideType.sentMonster]

/** What a condition row asks. It holds when there is nothing left to teach. */
export const ConditionType = {
  /** No chest is ready in the slot `param1`. */
  slotOpened: 1,
  /** The hero `param1` has the level `param2`. */
  heroLevel: 2,
  /** The hero `param1` stands in the line-up. */
  heroLinedUp: 3,
} as const

/** Guides above this are side trips: they are not recorded, and lead back to the guide that sent the player there. */
export const LAST_RECORDED_GUIDE = 1000
/** The side trip after a lost level. */
export const LOST_LEVEL_GUIDE = 1010

export const LevelState = { locked: 0, current: 1, won: 2 } as const
export const FIRST_LEVEL = 50
