import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Role_TaskData } from '@/modules/protocol/task'
import type { TaskTableData } from '@/staticdata/home'
import { TaskState } from '../taskKinds'

/** One task of the player. It stays the same object while the server changes its record. */
export class VOTask {
  /** The progress before the last change. */
  old_fenzi = 0
  old_fenmu = 0
  /** Its slot among the random tasks of the day; -1 for any other task. */
  randTaskIndex = -1
  /** Its last change has finished it. */
  isPopWindows = false

  constructor(
    readonly tableData: TaskTableData,
    public serverData: PTCL_T_Role_TaskData,
  ) {}

  update(record: PTCL_T_Role_TaskData): void {
    this.old_fenzi = this.fenzi
    this.old_fenmu = this.fenmu
    this.isPopWindows = this.state === TaskState.open && record.taskState === TaskState.finished
    this.serverData = record
  }

  get id(): number {
    return this.tableData.id
  }

  /** How far it is. */
  get fenzi(): number {
    return Math.min(this.serverData.taskCount, this.fenmu)
  }

  /** How far it has to go. */
  get fenmu(): number {
    return this.tableData.finishCount
  }

  /** One of `TaskState`. */
  get state(): number {
    return this.serverData.taskState
  }

  get taskState(): number {
    return this.serverData.taskState
  }

  get taskCDTime(): number {
    return this.tableData.cdTime
  }

  /** What keeps it locked, as a word and its value. Only a row with exactly one condition is shown as locked. */
  get lock() {
    const { level, maxScore } = MeControl.getInstance().voRole
    const conditions = (
      [
        ['conditionFinishLevel', level],
        ['conditionFinishMinScore', maxScore],
        ['conditionFinishMaxScore', maxScore],
      ] as const
    ).filter(([column]) => this.tableData[column])
    if (conditions.length !== 1) return undefined
    const [[column, reached]] = conditions
    const needed = this.tableData[column]
    return reached < needed ? ([`Task_details_${column}`, needed] as const) : undefined
  }

  get isUnlockTask(): boolean {
    return !this.lock
  }

  /** Among ids of one length it rises from finished over begun and untouched to taken. */
  get weight(): number {
    const suffix = [this.fenzi > 0 ? '100' : '1000', '10', '10000'][this.state]
    return suffix ? Number(`${this.id}${suffix}`) : 0
  }
}
