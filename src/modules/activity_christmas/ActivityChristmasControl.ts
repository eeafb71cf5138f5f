import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import { UI_ViewChristmas } from '@/guicode/viewuicode/activity_christmas'
import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { withWay } from '@/modules/activitys/kit/taskList'
import { hint } from '@/modules/hint/hint'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { type ShownTask, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { shownTask } from '@/modules/task/shownTask'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { single } from '@/utils/single'
import { ChristmasTask } from './ChristmasTask'
import { christmasScenes } from './scenes'
import { VOActivityChristmasControl as christmas } from './VOActivityChristmasControl'

/** The present of the day, and the battle tasks. */
export class ActivityChristmasControl extends EventPage<UI_ViewChristmas> {
  static readonly getInstance = single(
    () => new ActivityChristmasControl(UI_ViewChristmas, christmasScenes.main),
  )

  /** The day of the event for which the player's visit has been reported. */
  private reportedDay = 0

  override updateOnShow(): void {
    this.reportedDay = 0
  }

  protected override draw(): void {
    const signUp = christmas.signUpTask(this.activityID)
    this.view.m_item_sign_up.visible = !!signUp
    if (signUp) this.showPresent(signUp)
    const tasks = christmas.battleTasks(this.activityID)
    this.view.m_txt_line.visible =
      VideoAdControl.getInstance().isOffered && tasks.some(task => christmas.stateOf(task) !== 'claimed')
    this.view.m_list_tasks.fill(tasks, showBattleTask)
    standBelow(this.view.m_host, this.view.m_list_tasks)
  }

  private showPresent(task: VOTask): void {
    const { m_item_sign_up: card } = this.view
    const isTaken = task.state === TaskState.taken
    card.c_receive.pageIf('opened', isTaken)
    showRedPoint(card, task.state === TaskState.finished)
    const present = showItem(card, itemsOf(task.tableData.prizeID)[0])
    card.m_txt_name.text = present?.data.database.getName() ?? ''
    card.m_mask.setClick(card, () =>
      isTaken ? hint('activity_christmas_prize_received') : shownTask(task).claim(),
    )
    if (task.state !== TaskState.open || this.reportedDay === this.activity.day) return
    this.reportedDay = this.activity.day
    ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(1, task.id)
  }
}

/** Once its prize is taken, a video brings it again. */
function withVideo(task: VOTask): ShownTask {
  const shown = withWay(task)
  if (christmas.stateOf(task) !== 'can be doubled') return shown
  return {
    ...shown,
    rewards: task.tableData.extraprizeID,
    isClaimed: false,
    isByVideo: true,
    claim: () =>
      watchAd(VideoPlace.christmasTask, () =>
        ServiceTask.getInstance().requestC_Role_TakeTask(task.id, true),
      ),
  }
}

function showBattleTask(row: UI_ItemTask, task: VOTask): void {
  const isVersus = task.tableData.clientType === ChristmasTask.versus
  row.name = `task_${task.id}`
  showTask(row, withVideo(task))
  row.m_btn_goto.title = word(isVersus ? 'activity_christmas_info_text3' : 'activity_christmas_info_text4')
}
