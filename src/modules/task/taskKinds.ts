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

/** `type` of a task that counts watched adverts; its `finishParam1` is the advert's id, 0 for any. */
export const ADVERT_TASK = 3

/** `type` of a task whose progress is a percentage. */
export const PERCENT_TASK = 36

/** `type` of a task that counts money, in cents. */
export const MONEY_TASK = 51

/** `type` of a task that asks for `finishParam1` inlaid rune stones, of the quality `finishParam3` or better. */
export const INLAY_TASK = 86

export const ACHIEVEMENT_POINTS = 28
/** They open the boxes of the day, and are gone with it. */
export const DAILY_POINTS = 611001

/** The time box that stands in the task panel, and not in the shop. */
export const VIDEO_BOX = 2
