import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Role_SyncNewPlayerTaskData } from '@/modules/protocol/herowaymsg'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { rowsOf } from '@/modules/utils/shapes'
import { NewPlayerTaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'

export const periods = rowsOf(NewPlayerTaskTableData)

export const isTaken = (taskId: number | undefined): boolean =>
  !!taskId && VOTaskControl.getInstance().getVOTaskById(taskId)?.state === TaskState.taken

/** Where the player stands on the hero road: a chain of tasks, in periods. */
export class VoHeroRoadControl extends Dispatcher<'ROAD_CHANGE'> {
  static readonly getInstance = single(() => new VoHeroRoadControl())

  private readonly role = perRole(() => ({ m_periodPoint: -1 }))

  /** Counted from 0. */
  get m_periodPoint(): number {
    return this.role.m_periodPoint
  }

  /** None before the server has answered, and at the end of the road. */
  get period(): NewPlayerTaskTableData | undefined {
    return periods()[this.m_periodPoint]
  }

  get isPeriodOver(): boolean {
    return isTaken(this.period?.endTaskID)
  }

  /** Whether what stands before this task is taken. Nothing stands before the very first. */
  getUpTaskDataIsDone(taskId: number): boolean {
    const links = this.period?.tasksID ?? []
    const at = links.indexOf(taskId)
    return at >= 0 && isTaken(at ? links[at - 1] : periods()[this.m_periodPoint - 1]?.endTaskID)
  }

  receiveSync({ _data }: PTCL_S_Role_SyncNewPlayerTaskData): void {
    this.role.m_periodPoint = _data.dayIndex - 1
    this.event('ROAD_CHANGE')
  }
}
