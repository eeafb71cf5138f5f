import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Role_SynGrowthFundData } from '@/modules/protocol/role'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { taskFundOf } from '../taskFunds'

const isTaken = ({ state }: VOTask): boolean => state === TaskState.taken

/** The funds that pay through tasks, by their client types. */
export class VoActivityFundGroup extends Dispatcher<'FUND_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityFundGroup())

  private readonly role = perRole(() => ({ bought: [] as number[] }))

  syneResponseGroupFundData({ datas }: PTCL_S_Role_SynGrowthFundData): void {
    this.role.bought = datas.keys.filter((_, at) => datas.values[at].isOpen)
    this.event('FUND_CHANGE')
  }

  isBought(clientType: number): boolean {
    return this.role.bought.includes(taskFundOf(clientType).key)
  }

  /** Its tasks by their goals; those that are taken stand last. */
  getGroupFundActivityData(clientType: number): VOTask[] {
    return VOTaskControl.getInstance()
      .getTaskListByShowType(taskFundOf(clientType).showType)
      .toSorted(
        (a, b) =>
          Number(isTaken(a)) - Number(isTaken(b)) || a.tableData.finishCount - b.tableData.finishCount,
      )
  }

  /** Whether it has anything left to pay. */
  refreshActivityGroupFundBtn(clientType: number): boolean {
    return !this.getGroupFundActivityData(clientType).every(isTaken)
  }
}
