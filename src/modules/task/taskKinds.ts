export const TaskState = { open: 0, finished: 1, taken: 2 } as const

/** `groupType` of the task table. */
export const TaskGroup = { common: 1, daily: 2, random: 3, weekly: 4 } as const

/** `showType` of the task table: where a task shows. Features with several places have lists of their own. */
export const TaskShow = {
  daily: 1,
  advertStrip: 2,
  achievement: 19,
  firstWins: 30,
  heroRoad: 32,
  coopChallenge: 34,
  birthday: 55,
  godVsDemon: 63,
} as const

/** `clientType` of achievements. */
export const Achievement = { fight: 7, cooperation: 8, hero: 9, other: 10, phase: 11 } as const

/**
 * `type` of the task table: where a tap on a task leads (`ActivityTaskJumpControl`), and how its progress is shown. A new one
 * begins at 89, behind those of `consts/TypeTask`: other servers' tables give them all a meaning.
 */
export const TaskType = {
  /** Counts watched adverts; `finishParam1` is the advert's id, 0 for any. */
  advert: 3,
  chests: 6,
  /** Counts heroes of the level `finishParam4`. The hero road shows each at once. */
  newHeroes: 7,
  heroes: 8,
  /** `finishParam1` says which battles. */
  chosenBattles: 13,
  cooperation: 21,
  gold: 26,
  chat: 29,
  /** Like `chests`, but the hero road shows its progress at once. */
  chestsOnRoad: 32,
  dailyTasks: 33,
  /** Its progress is a percentage. */
  percent: 36,
  battles: 45,
  signIn: 46,
  /** Counts money, in cents. */
  money: 51,
  donation: 53,
  /** Asks for `finishParam1` inlaid rune stones, of the quality `finishParam3` or better. */
  inlay: 86,
} as const

/** `finishParam1` of `TaskType.chosenBattles`: those that are arranged with friends. */
export const FRIEND_BATTLES = 103

export const ACHIEVEMENT_POINTS = 28
/** They open the boxes of the day, and are gone with it. */
export const DAILY_POINTS = 611001

/** The time box that stands in the task panel, and not in the shop. */
export const VIDEO_BOX = 2
