import { secondsUntil } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import type { ShownTask } from '@/modules/panels/showTask'
import { amountOf, priceText } from '@/modules/recharge/priceText'
import type { TaskTableData } from '@/staticdata/home'
import { DAY_SECONDS } from '@/utils/localDay'
import { MONEY_TASK, PERCENT_TASK, TaskState } from './taskKinds'
import { ServiceTask } from './vo/ServiceTask'
import type { VOTask } from './vo/VOTask'

/** What a task's text names: a number, or money as this host counts it. */
export const goalIn = ({ type, finishCount, info3 }: TaskTableData): string =>
  type === MONEY_TASK ? priceText(finishCount) : info3

/** A task of the store as the kit's task row takes it: `list.fill(tasks.map(shownTask), showTask)`. */
export const shownTask = ({ id, tableData, fenzi, fenmu, state }: VOTask): ShownTask => ({
  title: word((tableData.info2 || tableData.info) as WordKey, goalIn(tableData)),
  count: tableData.type === MONEY_TASK ? amountOf(fenzi) : fenzi,
  goal: tableData.type === MONEY_TASK ? amountOf(fenmu) : fenmu,
  unit: tableData.type === PERCENT_TASK ? '%' : '',
  rewards: tableData.prizeID,
  isClaimed: state === TaskState.taken,
  claim: () => ServiceTask.getInstance().requestC_Role_TakeTask(id),
})

/** Asks the player to come on so many days. */
const DAYS_PLAYED = 'task_aim_come'

/** More days are missing than follow this one until the end, in UTC seconds. */
export const isTooLateToCome = ({ tableData: { info, info2 }, fenzi, fenmu }: VOTask, end: number): boolean =>
  (info2 || info) === DAYS_PLAYED && fenmu - fenzi > Math.ceil(secondsUntil(end) / DAY_SECONDS) - 1

/** Asks for so many battles, or victories. */
const BATTLES = /_task_(fought|won)$/

/** No battle is left that could count, or fewer than are missing. */
export const isOutOfReach = (
  { tableData: { info, info2 }, fenzi, fenmu }: VOTask,
  battlesToCome: number,
): boolean => battlesToCome <= 0 || (BATTLES.test(info2 || info) && fenmu - fenzi > battlesToCome)
