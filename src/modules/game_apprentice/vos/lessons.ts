import type { Drop } from '@/modules/item_datas/itemKinds'
import { canBeDone } from '@/modules/task/canBeDone'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ApprenticeInfoTableDataUtils } from '@/modules/utils/guild'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { type ApprenticeInfoTableData, ApprenticeTaskInfoTableData } from '@/staticdata/player'
import { graduationTypeOf, Identity, isLongAway, Lesson, progressOf, Recruit } from '../apprenticeRules'
import { VoApprenticePageControl } from './VoApprenticePageControl'

// The tasks of the player's pair, and how far they have brought it.

export interface VoApprenticeTaskData {
  readonly row: ApprenticeTaskInfoTableData
  /** "offered": the master may still set it today. */
  readonly state: 'offered' | 'set' | 'done'
}

const store = () => VoApprenticePageControl.getInstance()
const allRows = (): readonly ApprenticeTaskInfoTableData[] => all(ApprenticeTaskInfoTableData)

/** Of the apprentice, whichever side the player is on. */
const pupil = () => (store().isMaster ? store().role.other : store().role.own)
const recordOf = (taskID: number) => pupil()?.apprenticeDataInfo.taskData.getObj(taskID)

/** Only the apprentice's own client knows how far a task is. */
export const taskOf = (taskID: number) => VOTaskControl.getInstance().getVOTaskById(taskID)

export const isFinished = (taskID: number): boolean =>
  (taskOf(taskID)?.state ?? TaskState.open) !== TaskState.open

/** For the master a task is done once it is finished: the apprentice who would hand it in may never come back. */
function isDone(taskID: number): boolean {
  const state = recordOf(taskID)?.taskState ?? TaskState.open
  return state === TaskState.taken || (store().isMaster && state === TaskState.finished)
}

/** The player is the apprentice who would have to do it, in a place where nobody can. */
function isInVain(taskID: number): boolean {
  const task = taskOf(taskID)
  return !!task && task.state === TaskState.open && !canBeDone(task.tableData)
}

export function lessonsOf(taskType: number): VoApprenticeTaskData[] {
  const pool = store().role.own.apprenticeDataInfo.dayRefreshTaskData
  const setToday = pool.values.filter(({ taskState }) => taskState).length
  const maySet = taskType === Lesson.elective && setToday < setting('apprentice_elective_day_task_max_num')
  return allRows().flatMap((row): VoApprenticeTaskData | [] => {
    const record = recordOf(row.taskID)
    if (row.taskType !== taskType || isInVain(row.taskID)) return []
    if (record) return { row, state: isDone(row.taskID) ? 'done' : 'set' }
    return maySet && pool.containsKey(row.taskID) ? { row, state: 'offered' } : []
  })
}

/** The required tasks are to be handed in. The others count for the rewards as soon as they are finished. */
export const progress = () => ({
  ...progressOf(allRows(), isDone),
  score: progressOf(allRows(), id => isDone(id) || isFinished(id)).score,
})

/** The first two are those of a graduation and of a perfect one. */
export const rewardRows = (identity = store().identity): readonly ApprenticeInfoTableData[] =>
  ApprenticeInfoTableDataUtils.getApprenticeInfoDataByStatus(identity) ?? []

export const graduationType = (): number => graduationTypeOf(progress(), rewardRows()[1]?.score ?? 0)

/** The master has tasks to set today that the two still need. */
export const isLessonWanted = (): boolean =>
  graduationType() < 2 && lessonsOf(Lesson.elective).some(({ state }) => state === 'offered')

/** The other has been away so long that leaving means no wait. */
export function isLeftAlone(): boolean {
  const { other } = store().role
  return !!other && isLongAway(other, setting('apprentice_logout_time_can_leave'))
}

/** What the player gets for ending the relation now: only a master who is left alone gets anything. */
export function compensation(): readonly Drop[] {
  if (!store().isMaster || !isLeftAlone()) return []
  const { score: reached } = progress()
  const steps = rewardRows(Identity.master).filter(({ lostTimeDrop }) => lostTimeDrop.length)
  return steps.findLast(({ score }) => score <= reached)?.lostTimeDrop ?? []
}

export const isEnlarged = (): boolean => pupil()?.apprenticeStudentIdentity === Recruit.ENLARGEMENT

export const prizeOf = (row: ApprenticeInfoTableData): readonly Drop[] =>
  isEnlarged() ? row.graduationExpansionDrop : row.graduationNormDrop

/** The two have earned all that there is: nobody would come back to a graduation that doesn't call. */
export const isGraduationDue = (): boolean => graduationType() === 2 && isEnlarged()
