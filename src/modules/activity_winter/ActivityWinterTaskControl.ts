import { word } from '@/globals/word'
import type { UI_ViewActivityWinterTask } from '@/guicode/viewuicode/activity_winter'
import { withWay } from '@/modules/activitys/kit/taskList'
import { tasksOf } from '@/modules/activitys/tasks'
import { flyRewards } from '@/modules/gameItems/flyItem/flyRewards'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { itemsOf } from '@/modules/panels/drops'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ActivityBattlePassTableDataUtils as Tables } from '@/modules/utils/battlePass'
import { game } from '@/modules/utils/game'
import { DAY_SECONDS } from '@/utils/localDay'
import { sumOf } from '@/utils/sumOf'
import { PassPart } from './PassPart'

const experience = (dropNum: number): Drop => ({ dropType: DropType.activityExperience, dropID: 0, dropNum })

/** The tasks that raise the pass. One tap takes all that are finished. */
export class ActivityWinterTaskControl extends PassPart<UI_ViewActivityWinterTask> {
  override updateOnShow(): void {
    this.hear(VOTaskControl.getInstance(), 'TASKS_TAKEN', this.flyExperience)
  }

  protected override draw(): void {
    // Where no money is taken, nobody is asked for what only the advanced pass pays.
    const tasks = tasksOf(this.pass.activityId).filter(
      ({ id }) => game.mayRecharge() || this.pass.isOpen(this.rowOf(id)),
    )
    this.view.m_list_task.fill(inTaskOrder(tasks.map(task => this.shown(task))), (row, task) => {
      showTask(row, task)
      row.m_btn_goto.title = word(task.isLocked ? 'UI_describe_57' : 'common_tips_goto')
    })
  }

  private rowOf(taskID: number) {
    return Tables.getTaskInfoByID(this.pass.activityId, taskID)
  }

  private shown(task: VOTask): ShownTask {
    const plain = withWay(task)
    const row = this.rowOf(task.id)
    const isDaily = task.tableData.cdTime === DAY_SECONDS
    const isLocked = !this.pass.isOpen(row)
    const kind = row?.needRecharge ? 'winter_task_advanced' : isDaily && 'winter_task_daily'
    return {
      ...plain,
      title: kind ? word(kind, plain.title) : plain.title,
      // At the pass's last level experience brings nothing more, and isn't shown.
      rewards: [...(this.pass.nextLevel ? [experience(row?.taskExp ?? 0)] : []), ...itemsOf(plain.rewards)],
      isLocked,
      // Nobody should do a task first and then learn what its reward costs.
      go: isLocked ? () => this.offerAdvancedPass() : plain.go,
      claim: () => (isLocked ? this.offerAdvancedPass() : this.takeFinished()),
    }
  }

  private takeFinished(): void {
    const finished = tasksOf(this.pass.activityId).filter(
      ({ id, state }) => state === TaskState.finished && this.pass.isOpen(this.rowOf(id)),
    )
    ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize(finished.map(({ id }) => id))
  }

  private flyExperience([taskIDs]: [readonly number[]]): void {
    const exp = sumOf(taskIDs, id => this.rowOf(id)?.taskExp ?? 0)
    if (exp) flyRewards([experience(exp)])
  }
}
