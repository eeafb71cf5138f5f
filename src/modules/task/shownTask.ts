import { daysToCome } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import type { ShownTask } from '@/modules/panels/showTask'
import { amountOf, priceText } from '@/modules/recharge/priceText'
import type { TaskTableData } from '@/staticdata/home'
import { DAILY_POINTS, TaskShow, TaskState, TaskType } from './taskKinds'
import { ServiceTask } from './vo/ServiceTask'
import type { VOTask } from './vo/VOTask'
import { prizesOf, VOTaskControl } from './vo/VOTaskControl'

/** What a task's text names: a number, or money as this host counts it. */
export const goalIn = ({ type, finishCount, info3 }: TaskTableData): string =>
  type === TaskType.money ? priceText(finishCount) : info3

/** A task of the store as the kit's task row takes it: `list.fill(tasks.map(shownTask), showTask)`. */
export const shownTask = ({ id, tableData, fenzi, fenmu, state }: VOTask): ShownTask => ({
  title: word(tableData.info2 || tableData.info, goalIn(tableData)),
  count: tableData.type === TaskType.money ? amountOf(fenzi) : fenzi,
  goal: tableData.type === TaskType.money ? amountOf(fenmu) : fenmu,
  unit: tableData.type === TaskType.percent ? '%' : '',
  rewards: tableData.prizeID,
  isClaimed: state === TaskState.taken,
  claim: () => ServiceTask.getInstance().requestC_Role_TakeTask(id),
})

/** A task of which the server tells only once the one before it is taken. */
export const taskAhead = (row: TaskTableData): ShownTask => ({
  title: word(row.info2 || row.info, goalIn(row)),
  count: 0,
  goal: row.finishCount,
  rewards: row.prizeID,
  isClaimed: false,
  isAhead: true,
  claim() {},
})

/** How many points of the daily tasks can still be had until the end, in UTC seconds. */
export function dailyPointsToCome(end: number): number {
  const tasks = VOTaskControl.getInstance().getTaskListByShowType(TaskShow.daily)
  return tasks.reduce((sum, { state, tableData }) => {
    const points = prizesOf([tableData]).find(({ dropID }) => dropID === DAILY_POINTS)?.dropNum ?? 0
    return sum + points * (daysToCome(end) + Number(state !== TaskState.taken))
  }, 0)
}

/** What the days to come can bring at most, by the words of the task that counts it. */
const limits: Readonly<Record<string, ((end: number) => number) | undefined>> = {
  task_aim_come: daysToCome,
  task_aim_activity: dailyPointsToCome,
}

/** The task asks for more days, or for more of what each day brings, than are left until the end. */
export const isTooLate = ({ tableData: { info, info2 }, fenzi, fenmu }: VOTask, end: number): boolean =>
  fenmu - fenzi > (limits[info2 || info]?.(end) ?? Number.POSITIVE_INFINITY)

/** Asks for so many battles, or victories. */
const BATTLES = /_task_(fought|won)$/

/** No battle is left that could count, or fewer than are missing. */
export const isOutOfReach = (
  { tableData: { info, info2 }, fenzi, fenmu }: VOTask,
  battlesToCome: number,
): boolean => battlesToCome <= 0 || (BATTLES.test(info2 || info) && fenmu - fenzi > battlesToCome)
