import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { task as messages } from '@/modules/protocol/task'
import { TaskGroup, TaskState } from '@/modules/task/taskKinds'
import { TaskTableData } from '@/staticdata/home'
import { settings } from '../content/settings'
import type { TaskRule } from '../content/tasks'
import { attribute } from './attributes'
import { bestWave } from './cooperation'
import { onItsDay } from './days'
import { did } from './deeds'
import { dice } from './dice'
import { joined } from './events/joined'
import { askFeatures } from './features'
import { kept, keptDaily, owesNothing, stillHolds } from './kept'
import { isInLateMatch } from './matches/Match'
import { mailAll, type Reached } from './prizes'
import { isOnline, type Role, tell } from './roles'
import { rowOf, rulesOf } from './tables'
import { asAt, dayOf, mondayOf, now, present, weekOf } from './time'

// Every task of the game, from its row: who has it, how far it is, and when it begins anew.

interface Progress {
  /** The round and the day or week that it belongs to. */
  period: string
  count: number
  /** What the task asked for until now. */
  goal?: number
  isTaken?: boolean
  isExtraTaken?: boolean
}

export const taskRules = rulesOf<TaskRule>(TaskTableData)
const byId = new Map(taskRules.map(rule => [rule.id, rule]))
const before = new Map(taskRules.flatMap(rule => (rule.nextTask ?? []).map(next => [next, rule])))

const progresses = kept('tasks', (): Record<number, Progress> => ({}))

export const randomTasks = keptDaily(
  'randomTasks',
  role => {
    const slots: number[] = []
    while (slots.length < settings.task_random_num.value) {
      const drawn = drawTask(role, slots)
      if (!drawn) break
      slots.push(drawn)
    }
    return { slots, replaced: [] as number[] }
  },
  owesNothing,
)

export function drawTask(role: Role, except: readonly number[]): number | undefined {
  const pool = taskRules
    .filter(
      rule =>
        rule.groupType === TaskGroup.random &&
        !except.includes(rule.id) &&
        isMeantFor(role, rule) &&
        !askFeatures('leavesNoTask', role, rule).includes(true),
    )
    .map(({ id, randWeight }) => ({ id, weight: randWeight ?? 1 }))
  return dice.byWeight(pool)?.id
}

function isMeantFor(role: Role, rule: TaskRule): boolean {
  const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  return (
    attribute(role, Attr.ROLE_ATTR_LEVEL) >= (rule.conditionLevel ?? 0) &&
    best >= (rule.conditionMinScore ?? 0) &&
    best <= (rule.conditionMaxScore || best) &&
    (!rule.weekDay?.length || rule.weekDay.includes(dayOf() - mondayOf(weekOf()) + 1))
  )
}

const isUnlocked = (role: Role, rule: TaskRule): boolean =>
  attribute(role, Attr.ROLE_ATTR_LEVEL) >= (rule.conditionFinishLevel ?? 0) &&
  attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >=
    Math.max(rule.conditionFinishMinScore ?? 0, rule.conditionFinishMaxScore ?? 0)

/**
 * Random tasks count all day, but a role has only those that were drawn: one that is swapped in knows what was done before.
 */
const isHeld = (role: Role, { id, groupType }: TaskRule): boolean =>
  groupType !== TaskGroup.random || randomTasks(role).slots.includes(id)

/** Nothing while the task doesn't run for the role. */
function periodOf(role: Role, rule: TaskRule): string | undefined {
  const { groupType, activityID, renews } = rule
  if (groupType !== TaskGroup.random && !isMeantFor(role, rule)) return undefined
  const round = askFeatures('taskRound', role, rule).find(each => each !== undefined) ?? (activityID ? 0 : 1)
  if (!round) return undefined
  // Until an event that is over has been paid, it is on its last day.
  const time = Math.min(now(), (joined(role)[activityID ?? 0]?.end ?? Infinity) - 1)
  if (renews ? renews === 'weekly' : groupType === TaskGroup.weekly) return `${round} ${weekOf(time)}`
  const isDaily = renews || groupType === TaskGroup.daily || groupType === TaskGroup.random
  return isDaily ? `${round} ${dayOf(time)}` : `${round}`
}

/**
 * What the role has already, of a task that asks to reach something. Seasons and events want trophies that it still has, and
 * waves that it reaches anew.
 */
function headStart(role: Role, { counts, takeConGrowthFundID }: TaskRule, period: string): number {
  const deed = counts === 'client' ? undefined : counts.deed
  if (deed === 'reachedLevel') return attribute(role, Attr.ROLE_ATTR_LEVEL)
  const isForLife = period === '1' || takeConGrowthFundID
  if (deed === 'reachedWave') return isForLife ? bestWave(role).wave : 0
  if (deed !== 'reachedScore') return 0
  return attribute(role, isForLife ? Attr.ROLE_ATTR_MAX_SCORE : Attr.ROLE_ATTR_SCORE)
}

/**
 * Whether the task's season, or whatever it was for, has ended during the battle in which the role still is. A new day is no
 * end.
 */
function waitsForBattle(role: Role, { id }: TaskRule, period = ''): boolean {
  const held = progresses(role)[id]
  const roundIn = (each: string) => each.split(' ')[0]
  return !!held && roundIn(held.period) !== roundIn(period) && isInLateMatch(role)
}

function progressOf(role: Role, rule: TaskRule): Progress | undefined {
  const period = periodOf(role, rule)
  const all = progresses(role)
  if (!(period && stillHolds(all[rule.id]?.period, period)) && !waitsForBattle(role, rule, period)) {
    if (!period) return undefined
    all[rule.id] = { period, count: headStart(role, rule, period) }
  }
  return storedOf(role, rule)
}

/**
 * As it was left, also when the task is over. An update may ask for more than before, or for other deeds: who had finished
 * the task has, and who was half way still is. But whoever is to reach a level is as far as their own.
 */
function storedOf(role: Role, rule: TaskRule): Progress | undefined {
  const { id, finishCount } = rule
  const progress = progresses(role)[id]
  if (!progress || progress.goal === finishCount) return progress
  const { goal = finishCount, count, period } = progress
  const asFar = headStart(role, rule, period) || Math.floor((count * finishCount) / goal)
  return Object.assign(progress, {
    goal: finishCount,
    count: count < goal ? asFar : Math.max(count, finishCount),
  })
}

/** A task as messages tell it, if the role has it. A link of a chain counts unseen until the one before it is taken. */
export function taskOf(role: Role, taskID: number) {
  const [rule, earlier] = [byId.get(taskID), before.get(taskID)]
  const progress = rule && isHeld(role, rule) && progressOf(role, rule)
  if (!progress || (earlier && !progressOf(role, earlier)?.isTaken)) return undefined
  const isFinished = progress.count >= rule.finishCount && isUnlocked(role, rule)
  const taskState: number = progress.isTaken
    ? TaskState.taken
    : isFinished
      ? TaskState.finished
      : TaskState.open
  return { taskID, taskState, taskCount: progress.count, extraState: progress.isExtraTaken ? 1 : 0 }
}

/** Adds to a task's count, or with `isBest` raises it to so much. Gives whether that has changed it. */
export function advance(role: Role, rule: TaskRule, count: number, isBest = false): boolean {
  const progress = progressOf(role, rule)
  if (!progress || progress.count >= rule.finishCount) return false
  const was = progress.count
  progress.count = Math.max(was, Math.min(isBest ? count : was + count, rule.finishCount))
  return progress.count !== was
}

/** Whether it can be taken, be it after those before it in its chain. */
function isDue(role: Role, rule: TaskRule, isExtra = false): boolean {
  const progress = progressOf(role, rule) ?? storedOf(role, rule)
  const earlier = before.get(rule.id)
  return (
    !!progress &&
    progress.count >= rule.finishCount &&
    isHeld(role, rule) &&
    isUnlocked(role, rule) &&
    !askFeatures('withholdsPrize', role, rule, isExtra).includes(true) &&
    (!earlier || progresses(role)[earlier.id]?.isTaken || isDue(role, earlier))
  )
}

/** Of some tasks, those whose prize is earned, or whose extra prize is. They may be over. */
export function taskPrizes(role: Role, ids: readonly number[], isExtra = false): Reached {
  const mark = isExtra ? 'isExtraTaken' : 'isTaken'
  const column = isExtra ? 'extraprizeID' : 'prizeID'
  const rows = ids.flatMap(id => rowOf(TaskTableData, id) ?? [])
  return {
    prizes: rows
      .filter(row => (row[column] || !isExtra) && isDue(role, byId.get(row.id)!, isExtra))
      .map(row => ({ key: row.id, drop: row[column] })),
    taken: {
      includes: id => !!progresses(role)[id]?.[mark],
      push(id) {
        progresses(role)[id][mark] = true
        if (!isExtra) did(role, 'tookTask', { task: id })
      },
    },
  }
}

/** For an evening: mails what the tasks have earned that have begun anew since then or are over, and forgets these. */
export function endTasks(role: Role): void {
  const all = progresses(role)
  const ended = Object.keys(all)
    .map(Number)
    .filter(id => {
      const rule = byId.get(id)
      const hasEnded = () => {
        const period = rule && periodOf(role, rule)
        const isFinished = !rule || all[id].count >= rule.finishCount
        return period !== all[id].period && (isFinished || !waitsForBattle(role, rule, period))
      }
      return asAt(present(), hasEnded)
    })
  const withExtra = ended.filter(id => !byId.get(id)?.extraByVideo)
  mailAll(role, 'entrance_tasks', () => [taskPrizes(role, ended), taskPrizes(role, withExtra, true)])
  for (const id of ended) delete all[id]
}

/** What each player was last told, by task id. */
const told = new WeakMap<Role, Map<number, string>>()

/** All tasks of a role, for a client that knows none. */
export function allTasks(role: Role) {
  const tasks = taskRules.flatMap(({ id }) => taskOf(role, id) ?? [])
  told.set(role, new Map(tasks.map(task => [task.taskID, JSON.stringify(task)])))
  return tasks
}

/** Tells the player what has changed. A feature calls it when its `taskRound` has. */
export function tellTasks(role: Role): void {
  const known = told.get(role)
  if (!known || !isOnline(role)) return
  const tasks = onItsDay(role, () => allTasks(role))
  const now = told.get(role)!
  const changeTask = tasks.filter(({ taskID }) => known.get(taskID) !== now.get(taskID))
  const deleteTask = [...known.keys()].filter(id => !now.has(id))
  if (changeTask.length || deleteTask.length)
    tell(role, messages.Role_SynTaskData, { changeTask, deleteTask })
}
