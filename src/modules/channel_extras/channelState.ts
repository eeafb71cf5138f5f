/*
 * Finds the tasks tied to a host or channel and reports progress that the server cannot see for
 * itself. All lookups go to the task store at the time of the call, so nothing here goes stale.
 */
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { CLUB_TASKS } from './channelTasks'

/**
 * The first task of that show type, or undefined if the role has none.
 */
export const taskOf = (showType: number): VOTask | undefined =>
  VOTaskControl.getInstance().getTaskListByShowType(showType)[0]

/** What only the client can see has happened. */
export function count(task: VOTask | undefined): void {
  // Only an open task is counted, one step at a time. This lets callers report freely, even with
  // no task at all.
  if (task?.state === TaskState.open) ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(1, task.id)
}

export const clubTypes = () => (browser.onAlipayMiniGame ? CLUB_TASKS.alipay : CLUB_TASKS.weChat)

/** By the club's tabs. */
export function clubTasks(): Readonly<Record<'gift' | 'task', VOTask[]>> {
  const { exclusive, daily, general } = clubTypes()
  // Keeps the order of the types given, so daily tasks come before general ones.
  const ofTypes = (...types: number[]) =>
    types.flatMap(type => VOTaskControl.getInstance().getTaskListByShowType(type))
  return { gift: ofTypes(exclusive), task: ofTypes(daily, general) }
}

/** Only the phone makers' hosts on Android have shortcuts. */
export const hasShortcuts = (): boolean => PageGlobals.isQucikGame() && PageGlobals.isOnAndroid()
