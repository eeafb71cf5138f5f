/*
 * Sorts the task table into the lists that panels ask for, by show type, group, achievement or
 * place in the main chain. Advertisement progress works differently: getTaskTableDataByAdvertID
 * joins the table rows with the player's task records and stores the outcome in one shared object.
 * voTask and the two progress bar getters only read that object, so they describe the
 * advertisement of the latest call.
 */
import { fromTables } from '@/staticdata/fromTables'
import { TaskTableData } from '@/staticdata/home'
import { type GameTask, game } from './game'
import { all, grouped, listBy, rowsOf } from './shapes'

const ADVERT = 3
const ACHIEVEMENT = 19
const FINISHED = 1
const COMMON = 1
const DAILY = 2
const RANDOM = 3
const WEEKLY = 4

const tasks = rowsOf(TaskTableData)
const tasksOfGroup = listBy(TaskTableData, 'groupType')
const adverts = fromTables(() =>
  grouped(
    all(TaskTableData).filter(task => task.type === ADVERT),
    task => task.finishParam1,
  ),
)
/**
 * Tasks without a conditionLevel are left out, and a clientType that has no such task gives
 * undefined.
 */
const achievements = fromTables(() =>
  grouped(
    all(TaskTableData).filter(task => task.showType === ACHIEVEMENT && task.conditionLevel),
    task => task.clientType,
  ),
)
const chain = fromTables(mainChain)

/** How far the player is with the tasks of one advertisement. */
const advert = { task: undefined as GameTask | undefined, finished: 0, count: 0 }

export class TaskTableDataUtils {
  static InitializeTaskTableData(): void {
    tasks()
  }

  /** A new list of the tasks that a panel shows. */
  static getTaskDataByClientType(showType: number): TaskTableData[] {
    return tasks().filter(task => task.showType === showType)
  }

  static vecAchievementConditionsTask(clientType: number): readonly TaskTableData[] | undefined {
    return achievements()[clientType]
  }

  static get vecCommonTask(): readonly TaskTableData[] {
    return tasksOfGroup(COMMON)
  }

  static get vecDailyTask(): readonly TaskTableData[] {
    return tasksOfGroup(DAILY)
  }

  static get vecRandomTask(): readonly TaskTableData[] {
    return tasksOfGroup(RANDOM)
  }

  static get vecWeeklyTask(): readonly TaskTableData[] {
    return tasksOfGroup(WEEKLY)
  }

  /** The main tasks that follow the first one, in their order. */
  static get taskChain(): readonly TaskTableData[] {
    return chain()
  }

  /** Counts the finished tasks of an advertisement and finds the one in progress. */
  static getTaskTableDataByAdvertID(advertId: number): void {
    // A task for which the player has no record stays in the list as an empty place, so it still
    // counts towards the maximum. Records with the states 1 and 0 and one missing give a maximum
    // of 3 and a value of 1.
    const records = (adverts()[advertId] ?? []).map(task => game.task(task.id))
    advert.count = records.length
    advert.finished = records.filter(record => record && record.serverData.taskState >= FINISHED).length
    advert.task =
      records.findLast(record => record?.serverData.taskState === 0) ?? advert.task ?? records.at(-1)
  }

  static get voTask(): GameTask | undefined {
    return advert.task
  }

  static get progress_bar_max(): number {
    return advert.count
  }

  static get progress_bar_value(): number {
    return advert.finished
  }
}

function mainChain(): readonly TaskTableData[] {
  const found = new Set<TaskTableData>()
  // Only the first entry of nextTask is followed; an empty list or an unknown id ends the chain.
  const after = (task: TaskTableData | undefined) =>
    task?.nextTask.length ? TaskTableData.getData(task.nextTask[0]) : undefined
  // If several tasks have init set, the last one in the table is the start.
  let next = after(tasks().findLast(task => task.init))
  // A chain that comes back to itself ends there.
  while (next && !found.has(next)) {
    found.add(next)
    next = after(next)
  }
  // A Set keeps the order of insertion, which is the order of the chain.
  return [...found]
}
