import { announceTasks } from '@/modules/game_ad_popupwindow/announceTasks'
import { inlaidRunes } from '@/modules/game_rune_stone/inlaidRunes'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import type { TaskTableData } from '@/staticdata/home'
import { taskHooks } from './taskHooks'
import { TaskShow, TaskState, TaskType } from './taskKinds'
import { ServiceTask } from './vo/ServiceTask'
import type { VOTask } from './vo/VOTask'
import { VOTaskControl } from './vo/VOTaskControl'

const store = VOTaskControl.getInstance

/** By task type, for tasks that the client counts: how far the player is by now. */
const PROGRESS: Readonly<Record<number, ((row: TaskTableData) => number) | undefined>> = {
  [TaskType.inlay]: row => inlaidRunes(row),
}

/** Records whose task has been reported; the server's answer brings a new one. */
const reported = new WeakSet<object>()

/** Reports the progress that only the client knows, and hands finished tasks to their pop-ups. */
export class TaskUpdateUtils {
  static updateAllOnLogin(): void {
    for (const type of Object.keys(PROGRESS)) TaskUpdateUtils.updateVOTaskByType(Number(type))
  }

  static updateVOTaskByShowType(showType: number): void {
    for (const task of store().getTaskListByShowType(showType)) TaskUpdateUtils.updateVOTaskByVO(task)
  }

  static updateVOTaskByType(type: number): void {
    for (const task of store().getTaskListByType(type)) TaskUpdateUtils.updateVOTaskByVO(task)
  }

  static updateVOTaskByVO({ id, state, fenzi, fenmu, tableData, serverData }: VOTask): void {
    if (state !== TaskState.open || reported.has(serverData)) return
    const gained = Math.min(PROGRESS[tableData.type]?.(tableData) ?? 0, fenmu) - fenzi
    if (gained <= 0) return
    reported.add(serverData)
    ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(gained, id)
  }

  static openPopUpWindows(): void {
    if (GameStateControl.getInstance().isBusy) return
    const ofRoad = store().m_taskPopWindows_HashMap.values.find(
      ({ tableData }) => tableData.showType === TaskShow.heroRoad,
    )
    if (ofRoad && taskHooks.heroRoadPopUp) taskHooks.heroRoadPopUp(ofRoad)
    else announceTasks()
  }

  static removeOpenPopUpWindows(taskId: number): void {
    store().m_taskPopWindows_HashMap.removeAt(taskId)
  }
}
