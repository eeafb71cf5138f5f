import { Refusal } from '@/modules/protocol/Refusal'
import { task as taskMessages } from '@/modules/protocol/task'
import { TaskGroup, TaskState } from '@/modules/task/taskKinds'
import { TaskBoxTableData, TaskGroupTableData } from '@/staticdata/home'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import type { TaskRule } from '../../content/tasks'
import { answering, DONE, INVALID, REFUSED } from '../answering'
import { countOf, give, take } from '../bag'
import { onItsDay } from '../days'
import { type Deed, did, fits, unnoticed } from '../deeds'
import { summed } from '../drops'
import { askFeatures, type Feature } from '../features'
import { holdDay } from '../heldDays'
import { kept, onEvening } from '../kept'
import { claimOne, hasPrize, mailAll, takeAll } from '../prizes'
import { isResident, type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import {
  advance,
  allTasks,
  drawTask,
  endTasks,
  randomTasks,
  taskOf,
  taskPrizes,
  taskRules,
  tellTasks,
} from '../tasks'
import { mapOf } from '../wire'

/** By group: the ids of the boxes that are taken. */
const takenBoxes = kept('taskBoxes', (): Record<number, number[]> => ({}))

const messages = answering(taskMessages, {
  __cs__p_role_taketask: ({ taskID, isExtra }, { role }) => ({
    errorcode: pay(role, [taskID], isExtra).errCode,
  }),
  __cs__p_role_batchtaskgetprize: ({ tasks }, { role }) => pay(role, tasks),

  __cs__p_role_clienttaskaddcount: ({ taskID, count }, { role }) =>
    report(role, count, ({ id }) => id === taskID),
  __cs__p_role_clienttaskaddgroupcount: ({ groupID, count }, { role }) =>
    report(role, count, ({ groupType }) => groupType === groupID),

  __cs__p_role_clientbeginadvert: (_, player) => void holdDay(player),
  __cs__p_role_clienttaskaddadvert({ advertID }, { role }) {
    did(role, 'watchedAd', { advert: advertID })
    return DONE
  },

  __cs__p_role_taketaskbox({ boxID, groupType }, { role }) {
    if (!rowOf(TaskGroupTableData, groupType)) return REFUSED
    const rewards = claimOne(role, boxesOf(role, groupType), boxID)
    if (typeof rewards === 'number') return { errorcode: rewards }
    tellExtra(role)
    return DONE
  },

  __cs__p_role_replacerandtask({ taskIndex }, { role }) {
    const { slots, replaced } = randomTasks(role)
    if (taskOf(role, slots[taskIndex])?.taskState !== TaskState.open) return INVALID
    const drawn = drawTask(role, [...slots, ...replaced])
    if (!drawn || replaced.length >= settings.task_random_replace_num.value)
      return { errorcode: Refusal.limit }
    replaced.push(slots[taskIndex])
    slots[taskIndex] = drawn
    tellAll(role)
    return DONE
  },
})

function pay(role: Role, ids: readonly number[], isExtra = false) {
  const list = taskPrizes(role, ids, isExtra)
  if (!hasPrize(list)) return { errCode: list.taken.includes(ids[0]) ? Refusal.taken : Refusal.notReached }
  const prize = summed(takeAll(list))
  give(role, prize)
  tellTasks(role)
  return { errCode: 0, prize }
}

/** The client is believed only about tasks that nobody else can count, and unless a feature knows better. */
function report(role: Role, count: number, isMeant: (rule: TaskRule) => boolean) {
  const rules = taskRules.filter(rule => {
    const task = rule.counts === 'client' && isMeant(rule) && taskOf(role, rule.id)
    return task && !askFeatures('believes', role, rule, task.taskCount + count).includes(false)
  })
  for (const rule of rules) advance(role, rule, count)
  tellTasks(role)
  return rules.length ? DONE : INVALID
}

function count(role: Role, deed: Deed): void {
  if (isResident(role)) return
  const isBest = deed.name.startsWith('reached')
  const moved = onItsDay(role, () =>
    taskRules.filter(
      rule => rule.counts !== 'client' && fits(deed, rule.counts) && advance(role, rule, deed.count, isBest),
    ),
  )
  // A new level or more trophies may also unlock tasks.
  if (moved.length || isBest) tellTasks(role)
}

/** Those that the group's points have opened. */
const boxesOf = (role: Role, group: number) => {
  const points = countOf(role, rowOf(TaskGroupTableData, group)?.boxItemID ?? 0)
  takenBoxes(role)[group] ??= []
  return {
    prizes: rowsOf(TaskBoxTableData)
      .filter(({ groupType, needBoxItemNum }) => groupType === group && needBoxItemNum <= points)
      .map(({ boxID, prizeID }) => ({ key: boxID, drop: prizeID })),
    taken: takenBoxes(role)[group],
  }
}

onEvening(endTasks)

/** The group's boxes close again, and its points are gone. */
function renewBoxes(role: Role, group: number): void {
  mailAll(role, 'entrance_tasks', () => [boxesOf(role, group)])
  takenBoxes(role)[group] = []
  const points = rowOf(TaskGroupTableData, group)?.boxItemID
  if (points) unnoticed(() => take(role, [item(points, countOf(role, points))]))
}

function tellExtra(role: Role): void {
  const { slots, replaced } = randomTasks(role)
  const recordsOf = (group: number) =>
    rowsOf(TaskBoxTableData)
      .filter(({ groupType }) => groupType === group)
      .map(({ boxID }) => [boxID, { bTake: takenBoxes(role)[group]?.includes(boxID) }] as const)
  const taskgroup = mapOf(rowsOf(TaskGroupTableData).map(({ id }) => [id, { boxs: mapOf(recordsOf(id)) }]))
  tell(role, taskMessages.Role_SynTaskExtraData, {
    _data: { taskgroup, randTask: slots, randTaskHistory: replaced, replaceRandTaskNum: replaced.length },
  })
}

function tellAll(role: Role): void {
  tellTasks(role)
  tellExtra(role)
}

export const feature: Feature = {
  messages,
  roleData: role => ({ roleTask: allTasks(role) }),
  welcome: tellExtra,
  heartbeat: tellTasks,
  newDay(role) {
    renewBoxes(role, TaskGroup.daily)
    tellAll(role)
  },
  newWeek: role => renewBoxes(role, TaskGroup.weekly),
  deed: count,
}
