import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import { EventType } from '@/modules/activitys/EventType'
import { shownEvent } from '@/modules/activitys/events'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import {
  type PTCL_S_Activity_SyncQQNewYearCashInfo as CashInfo,
  SendActivity,
} from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import {
  QQNewYearCashActivityTableDataUtils,
  QQNewYearCashWithdrawalActivityTableDataUtils,
} from '@/modules/utils/matches'
import type { QQNewYearCashActivityTableData } from '@/staticdata/events'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'

/** The event, and its twin for trials, which gives way to it. */
export const CASH_EVENTS = [EventType.newYearCash, EventType.cashTrial]

export interface CashTask {
  readonly taskData: VOTask
  readonly tableData: QQNewYearCashActivityTableData
}

/** Released games have it only in the QQ host. */
export const isCashHost = (): boolean =>
  !VersionInit.isVersionRelease || (PageGlobals.isQQGame() && PageGlobals.isQQOnAndroid())

const isTaken = ({ taskData }: CashTask): boolean => taskData.state === TaskState.taken

/** The red packets of the new year. Amounts are hundredths. */
export class VoQQNewYearControl extends Dispatcher<'CASH_CHANGE'> {
  static readonly getInstance = single(() => new VoQQNewYearControl())

  readonly role = perRole(() => ({
    newYearCashInfo: undefined as CashInfo | undefined,
    isShowAlertQQNewYear: true,
  }))

  get activity(): VOActivityInfo | undefined {
    return CASH_EVENTS.map(shownEvent).find(Boolean)
  }

  private get rows(): readonly QQNewYearCashActivityTableData[] {
    return QQNewYearCashActivityTableDataUtils.getListByActivity(this.activity?.m_atyID ?? 0) ?? []
  }

  private get tasks(): CashTask[] {
    return this.rows.flatMap(tableData => {
      const taskData = VOTaskControl.getInstance().getVOTaskById(tableData.taskid)
      return taskData ? { taskData, tableData } : []
    })
  }

  /** The item that packets hold. */
  get moneyID(): number {
    return this.rows[0]?.prize[0]?.dropID ?? 0
  }

  get money(): number {
    return VOItemControl.getInstance().getCountByStaticId(this.moneyID)
  }

  /** What the next withdrawal takes; nothing when all have been made. */
  get threshold(): number | undefined {
    const made = this.role.newYearCashInfo?.receiveNum ?? 0
    return QQNewYearCashWithdrawalActivityTableDataUtils.getListByActivityAndNum(
      this.activity?.m_atyID ?? 0,
      made + 1,
    )?.money
  }

  /** It may still be waiting to show itself, so the activity is named. */
  requestQQNewYearCashInfo(due: VOActivityInfo): void {
    if (isCashHost())
      SendActivity.__cs__p_activity_syncqqnewyearcashinfo({ activityID: (this.activity ?? due).m_atyID })
  }

  receiveCashInfo(info: CashInfo): void {
    this.role.newYearCashInfo = info
    this.event('CASH_CHANGE')
  }

  checkRedPoint(): boolean {
    return this.tasks.some(({ taskData }) => taskData.state === TaskState.finished)
  }

  /** Of each group the first that is left to do; a group that is done keeps its last one. */
  getTaskList(): CashTask[] {
    const left = this.tasks
      .filter(task => !isTaken(task) || task.tableData.isdayrefresh || task.tableData.islast)
      .sort((a, b) => a.tableData.showSort - b.tableData.showSort)
    return left.filter(
      task => task === left.find(({ tableData }) => tableData.groupType === task.tableData.groupType),
    )
  }

  /** Tasks done or missed, money still to be earned, and tasks in all. A daily task counts once for each day. */
  getTaskLastNum() {
    const days = Math.ceil((this.activity?.m_lastTime ?? 0) / DAY_SECONDS)
    const daysLeft = Math.ceil((this.activity?.leftSeconds ?? 0) / DAY_SECONDS)
    const counts = { t_lastTaskNum: 0, t_lastMoneyNum: 0, t_continuedTaskNum: 0 }
    for (const task of this.tasks) {
      const [all, open] = task.tableData.isdayrefresh ? [days, daysLeft] : [1, 1]
      const left = Math.max(0, open - Number(isTaken(task)))
      counts.t_lastTaskNum += all - left
      counts.t_lastMoneyNum += left * task.tableData.maxMoney
      counts.t_continuedTaskNum += all
    }
    return counts
  }
}
