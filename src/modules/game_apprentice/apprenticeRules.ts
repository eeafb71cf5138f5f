import { DAY_SECONDS, HOUR_SECONDS } from '@/utils/localDay'
import { sumOf } from '@/utils/sumOf'

// What the pages and the server both go by.

export const Identity = { none: 0, apprentice: 1, master: 2 } as const
export const Relation = { none: 0, together: 1, graduated: 2 } as const
export const Recruit = { ORDINARY: 1, ENLARGEMENT: 2 } as const

/** `taskType` of "ApprenticeTaskInfoTableData". */
export const Lesson = { required: 1, elective: 2 } as const
/** `showType` of the task table. */
export const ApprenticeTasks = { honour: 70, lesson: 71 } as const

export const ACTIVE_TIMES = [0, 1, 2, 3, 4] as const
export const LONGEST_MESSAGE = 30

export const IdentityRefusal = { tooStrong: 5, tooWeak: 6, banned: 8 } as const
export const ApplyRefusal = {
  nobody: 1,
  unfit: 2,
  closed: 3,
  taken: 4,
  busy: 5,
  unregistered: 6,
  graduated: 7,
  waiting: 15,
  stillWaiting: 16,
  tooStrong: 17,
  otherWaiting: 18,
} as const
export const AgreeRefusal = {
  nobody: 4,
  unfit: 6,
  haveApprentice: 9,
  haveMaster: 11,
  noApplication: 13,
  otherHasMaster: 14,
  otherHasApprentice: 15,
  allGraduated: 16,
  tooStrong: 17,
  waiting: 18,
} as const
export const RelieveRefusal = { locked: 1, aboutToGraduate: 2, notHandedIn: 3 } as const
export const GraduationRefusal = { tooEarly: 1 } as const

/** The side that so many trophies allow. */
export const standingOf = (maxScore: number, asApprentice: number, asMaster: number): number =>
  maxScore >= asMaster ? Identity.master : maxScore >= asApprentice ? Identity.apprentice : Identity.none

/** From this record of the apprentice on, a graduation brings both the enlarged rewards. */
export const ENLARGED_FROM = 1000

const CHINA = 8 * HOUR_SECONDS

/** A relation can't be ended before this. Its lock counts from the start of its first day, in UTC+8 for everybody. */
export const relieveLockEnd = (becomeTime: number, lockSeconds: number): number =>
  becomeTime - ((becomeTime + CHINA) % DAY_SECONDS) + lockSeconds

/** A player who has been away so long may be left without a wait. A limit of 1 day means at once. */
export const isLongAway = (other: { isOnline: boolean; offlineTime: number }, limitDays: number): boolean =>
  !other.isOnline && other.offlineTime > Math.max(0, limitDays - 1) * DAY_SECONDS

export interface Progress {
  readonly areRequiredDone: boolean
  readonly score: number
}

/** 0 not yet, 1 a graduation, 2 a perfect one. */
export const graduationTypeOf = ({ areRequiredDone, score }: Progress, perfectScore: number): number =>
  !areRequiredDone ? 0 : score >= perfectScore ? 2 : 1

interface LessonRow {
  readonly taskID: number
  readonly taskType: number
  readonly addTaskValue: number
}

export const progressOf = (lessons: readonly LessonRow[], isDone: (taskID: number) => boolean): Progress => ({
  areRequiredDone: lessons.every(({ taskID, taskType }) => taskType !== Lesson.required || isDone(taskID)),
  score: sumOf(lessons, ({ taskID, addTaskValue }) => (isDone(taskID) ? addTaskValue : 0)),
})
