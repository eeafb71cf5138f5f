import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import type {
  PTCL_S_Role_SynTaskData,
  PTCL_T_Role_TaskData,
  PTCL_T_Role_TaskExtraData,
} from '@/modules/protocol/task'
import { shownDrops } from '@/modules/utils/drops'
import { game } from '@/modules/utils/game'
import { TaskBoxTableDataUtils } from '@/modules/utils/home'
import { setting } from '@/modules/utils/setting'
import { type TaskBoxTableData, TaskGroupTableData, TaskTableData } from '@/staticdata/home'
import { HashMap } from '@/utils/HashMap'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { taskHooks } from '../taskHooks'
import { Achievement, TaskGroup, TaskShow, TaskState } from '../taskKinds'
import { TaskArrayObject } from './TaskArrayObject'
import { VOTask } from './VOTask'

const ACHIEVEMENTS: readonly number[] = Object.values(Achievement)
/** The places of open, finished and taken tasks in a list. */
const PLACES = [1, 0, 2]
const RUNE_HOLES_OF_KIND_2 = [2, 3, 4]

const isFinished = ({ state }: VOTask): boolean => state === TaskState.finished

export const prizesOf = (rows: readonly { readonly prizeID: number }[]): Drop[] =>
  rows.flatMap(({ prizeID }) => shownDrops(prizeID))

/** What those of these tasks bring that can be taken. */
export const duePrizesIn = (tasks: readonly VOTask[]): Drop[] =>
  prizesOf(
    tasks
      .filter(task => isFinished(task) && !taskHooks.withholds.some(withholds => withholds(task)))
      .map(({ tableData }) => tableData),
  )

const inOrder = (a: VOTask, b: VOTask): number =>
  PLACES[a.state] - PLACES[b.state] ||
  +b.isUnlockTask - +a.isUnlockTask ||
  a.tableData.order - b.tableData.order

/** A hidden one shows once it is finished; a taken link of a chain gives way to the next. */
function isListed({ state, tableData }: VOTask): boolean {
  const hidden = tableData.task_achieventment_IsHidden
  if (hidden) return hidden === 1 && state !== TaskState.open
  return state !== TaskState.taken || !tableData.nextTask.length
}

/**
 * All tasks of the role, whichever screen shows them. They change only when the server says so. Fires "TASKS_TAKEN"
 * when a batch has been paid, with the ids that were asked for.
 */
export class VOTaskControl extends Dispatcher<'TASK_CHANGE' | 'TASKS_TAKEN'> {
  static readonly getInstance = single(() => new VOTaskControl())

  private readonly role = perRole(() => ({
    tasks: new Map<number, VOTask>(),
    index: new TaskArrayObject(),
    popUps: new HashMap<number, VOTask>(),
    takenBoxes: new Set<TaskBoxTableData>(),
    randomTasks: [] as readonly number[],
    replaced: 0,
    lastPrize: 0,
  }))

  // --- what the server tells ---

  /** All tasks, at the login. */
  set allTasks(changeTask: PTCL_T_Role_TaskData[]) {
    const known = new Set(changeTask.map(({ taskID }) => taskID))
    this.recieveTaskChange = {
      changeTask,
      deleteTask: [...this.role.tasks.keys()].filter(id => !known.has(id)),
    }
  }

  set recieveTaskChange({ changeTask, deleteTask }: PTCL_S_Role_SynTaskData) {
    for (const id of deleteTask) this.remove(id)
    for (const record of changeTask) this.put(record)
    this.event('TASK_CHANGE')
  }

  set recieveTaskExtra({ taskgroup, randTask, replaceRandTaskNum }: PTCL_T_Role_TaskExtraData) {
    const { role } = this
    const takenBefore = new Set(role.takenBoxes)
    role.takenBoxes.clear()
    for (const group of taskgroup.keys) {
      const { boxs } = taskgroup.getObj(group)!
      for (const boxID of boxs.keys) {
        const box = TaskBoxTableDataUtils.gettaskBoxTableData(boxID, group)
        if (!box) LogUtils.warn(`TaskBoxTableData表缺少分组ID为:${group}，宝箱id（BoxID）：${boxID}`)
        else if (boxs.getObj(boxID)!.bTake) role.takenBoxes.add(box)
      }
    }
    for (const box of role.takenBoxes) if (!takenBefore.has(box)) role.lastPrize = box.prizeID
    role.replaced = replaceRandTaskNum
    role.randomTasks = randTask
    for (const task of role.tasks.values()) task.randTaskIndex = randTask.indexOf(task.id)
    this.event('TASK_CHANGE')
  }

  private put(record: PTCL_T_Role_TaskData): void {
    const { role } = this
    const known = role.tasks.get(record.taskID)
    if (known) {
      const { prizeID, extraprizeID } = known.tableData
      if (record.extraState > known.serverData.extraState) role.lastPrize = extraprizeID
      else if (record.taskState === TaskState.taken) role.lastPrize = prizeID
      known.update(record)
      const isWithheld = taskHooks.withholds.some(withholds => withholds(known))
      if (known.isPopWindows && known.tableData.info && !isWithheld) role.popUps.putObj(known.id, known)
      else if (!isFinished(known)) role.popUps.removeAt(known.id)
      return
    }
    const row = TaskTableData.getData(record.taskID)
    if (!row) return
    const task = new VOTask(row, record)
    task.randTaskIndex = role.randomTasks.indexOf(task.id)
    role.tasks.set(task.id, task)
    role.index.addItemVOTask(task)
  }

  private remove(id: number): void {
    const task = this.role.tasks.get(id)
    if (task) this.role.index.removeItemVOTask(task)
    this.role.tasks.delete(id)
    this.role.popUps.removeAt(id)
  }

  // --- what screens ask ---

  getVOTaskById(id: number): VOTask | undefined {
    return this.role.tasks.get(id)
  }

  /** Those of them that the player has. */
  tasksWith(ids: readonly number[]): VOTask[] {
    return ids.flatMap(id => this.getVOTaskById(id) ?? [])
  }

  getTaskListByShowType(showType: number): readonly VOTask[] {
    return this.role.index.getDataByShowType(showType) ?? []
  }

  /** Achievements come as their page lists them. */
  getTaskListByClientType(clientType: number): readonly VOTask[] {
    const tasks = this.role.index.getDataByClientType(clientType) ?? []
    return ACHIEVEMENTS.includes(clientType) ? tasks.filter(isListed).sort(inOrder) : tasks
  }

  getTaskListByType(type: number): readonly VOTask[] {
    return this.role.index.getDataByType(type) ?? []
  }

  getTaskListByAdvertID(advertID: number): readonly VOTask[] {
    return this.role.index.getDataByAdvertID(advertID) ?? []
  }

  /** The list of the daily tab. */
  getNonAutomaticDisplayList(): VOTask[] {
    return this.getTaskListByShowType(TaskShow.daily).toSorted(inOrder)
  }

  /** The prizes for the adverts of a day, by the number of views. */
  getEveryDayADTaskList(advertID = 0): VOTask[] {
    return this.getTaskListByAdvertID(advertID)
      .filter(({ tableData }) => tableData.showType === TaskShow.advertStrip)
      .sort((a, b) => a.fenmu - b.fenmu)
  }

  get everyDayADTaskCount(): number {
    return this.getEveryDayADTaskList().at(-1)?.serverData.taskCount ?? 0
  }

  /** Those of a list that one batch takes. */
  getLimitVecTaskID(tasks: readonly VOTask[]): number[] {
    return tasks.filter(isFinished).map(({ id }) => id)
  }

  /** The first task of a show type whose prize is still to come. */
  getUntaken(showType: number): VOTask | undefined {
    return this.getTaskListByShowType(showType).find(({ state }) => state !== TaskState.taken)
  }

  /** The drop that an open task of this show type pays for a share; 0 without one. */
  sharePrizeOf(showType: number): number {
    return this.getUntaken(showType)?.tableData.prizeID ?? 0
  }

  /** The drop that the server has paid last: the replies for a single task and for a box don't name it. */
  get lastPrizeID(): number {
    return this.role.lastPrize
  }

  /** Tasks that have been finished, and not yet announced. */
  get m_taskPopWindows_HashMap(): HashMap<number, VOTask> {
    return this.role.popUps
  }

  /** How many tasks of chance have been swapped today. */
  get replacedToday(): number {
    return this.role.replaced
  }

  get mayReplace(): boolean {
    return this.replacedToday < setting('task_random_replace_num')
  }

  getBoxes(group: number): TaskBoxTableData[] {
    return TaskBoxTableDataUtils.getTaskBoxTableData().filter(({ groupType }) => groupType === group)
  }

  getGroupPoints(group: number): number {
    return game.ownCount(TaskGroupTableData.getData(group)?.boxItemID ?? 0, DropType.item)
  }

  /** One of `TaskState`. */
  getBoxState(box: TaskBoxTableData): number {
    if (this.role.takenBoxes.has(box)) return TaskState.taken
    return this.getGroupPoints(box.groupType) >= box.needBoxItemNum ? TaskState.finished : TaskState.open
  }

  /** What the finished tasks and the open boxes of the day bring. */
  get duePrizesOfDay(): Drop[] {
    const boxes = this.getBoxes(TaskGroup.daily).filter(box => this.getBoxState(box) === TaskState.finished)
    return [
      ...this.duePrizesOf(TaskShow.daily),
      ...this.duePrizesOf(TaskShow.advertStrip),
      ...prizesOf(boxes),
    ]
  }

  duePrizesOf(showType: number): Drop[] {
    return duePrizesIn(this.getTaskListByShowType(showType))
  }

  get dueAchievementPrizes(): Drop[] {
    return duePrizesIn(ACHIEVEMENTS.flatMap(each => this.role.index.getDataByClientType(each) ?? []))
  }

  /** Whether there are as many runes as a task asks for, of its kind and level. */
  getRuneNumberByType(
    runes: readonly { readonly holeType: number; readonly level: number }[],
    row: Pick<TaskTableData, 'finishParam1' | 'finishParam2' | 'finishParam3'>,
  ): boolean {
    const kindOf = (holeType: number): number => (RUNE_HOLES_OF_KIND_2.includes(holeType) ? 2 : 1)
    const fitting = runes.filter(
      ({ holeType, level }) =>
        level >= row.finishParam3 && (!row.finishParam2 || kindOf(holeType) === row.finishParam2),
    )
    return fitting.length >= row.finishParam1
  }
}
