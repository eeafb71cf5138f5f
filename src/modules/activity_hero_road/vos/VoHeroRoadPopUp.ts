import { timer } from '@/engine/Timer'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { ItemType } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Role_SynItemData } from '@/modules/protocol/role'
import type { PTCL_S_Role_SynTaskData } from '@/modules/protocol/task'
import { TaskUpdateUtils } from '@/modules/task/TaskUpdateUtils'
import { TaskShow, TaskState, TaskType } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { HeroRoadPopUpControl } from '../HeroRoadPopUpControl'
import { VoHeroRoadControl } from './VoHeroRoadControl'

/** The progress of other tasks waits for home. */
const SHOWN_AT_ONCE: readonly number[] = [TaskType.battles, TaskType.chestsOnRoad, TaskType.advert]
/** The task's new count comes after the items. */
const COUNT_FOLLOWS_MS = 300

const taskOf = (id: number): VOTask | undefined => VOTaskControl.getInstance().getVOTaskById(id)

/** Decides when the progress of the road's open task floats over the screen. */
export class VoHeroRoadPopUp {
  static readonly getInstance = single(() => new VoHeroRoadPopUp())

  private readonly road = VoHeroRoadControl.getInstance()
  private readonly role = perRole(() => ({ m_taskPopData: undefined as VOTask | undefined }))

  newPlayerTaskChange({ changeTask }: PTCL_S_Role_SynTaskData): void {
    for (const { taskID } of changeTask) {
      const task = taskOf(taskID)
      if (task?.tableData.showType !== TaskShow.heroRoad || !task.fenzi || task.state !== TaskState.open)
        continue
      this.role.m_taskPopData = task
      if (!GameStateControl.getInstance().isBusy && SHOWN_AT_ONCE.includes(task.tableData.type)) this.retry()
    }
  }

  refreshTypeBySevenPop({ changeItem }: PTCL_S_Role_SynItemData): void {
    const task = this.road.period?.tasksID
      .map(taskOf)
      .find(link => link?.tableData.type === TaskType.newHeroes && link.state !== TaskState.taken)
    if (task?.state !== TaskState.open) return
    const isHit = changeItem.some(
      ({ itemID, itemLevel, itemNum }) =>
        ItemTableData.getData(itemID)?.type === ItemType.hero &&
        itemLevel >= task.tableData.finishParam4 &&
        itemNum < 2,
    )
    if (isHit) timer.once(COUNT_FOLLOWS_MS, this, this.showGain, [task, task.fenzi])
  }

  /** A hero whose cards were spent on a level comes in the same way, and counts for nothing. */
  private showGain(task: VOTask, countBefore: number): void {
    if (task.fenzi > countBefore) this.refreshNewPlayerTaskChange(task)
  }

  retry(): void {
    this.refreshNewPlayerTaskChange(this.role.m_taskPopData)
  }

  /** One that has no pop-up here must not hold up the news of other tasks. */
  announceFinished(task: VOTask): void {
    if (this.road.getUpTaskDataIsDone(task.id)) return void this.refreshNewPlayerTaskChange(task)
    TaskUpdateUtils.removeOpenPopUpWindows(task.id)
    TaskUpdateUtils.openPopUpWindows()
  }

  private refreshNewPlayerTaskChange(task: VOTask | undefined): void {
    if (!task || task.state === TaskState.taken || !this.road.getUpTaskDataIsDone(task.id)) return
    HeroRoadPopUpControl.getInstance().playTask(task, () => {
      this.role.m_taskPopData = undefined
      TaskUpdateUtils.removeOpenPopUpWindows(task.id)
      TaskUpdateUtils.openPopUpWindows()
    })
  }
}
