/*
 * Offers the reward for a desktop shortcut: one button asks the page to save the shortcut, the
 * other claims the prize. Saving does not count the task here; that happens where the feature is
 * plugged in, through a callback given to the page. When the panel hides, the next pop-up in line
 * gets its turn.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewQuickAddDesktop } from '@/guicode/viewuicode/game_quick_add_desktop'
import { showDrops } from '@/modules/panels/drops'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { taskOf } from './channelState'
import { ChannelTask } from './channelTasks'
import { channelScenes } from './scenes'

/** A reward for the game's shortcut on the desktop. It closes when that is taken. */
export class QuickAddDesktopControl extends PanelControl<UI_ViewQuickAddDesktop> {
  static readonly getInstance = single(
    () => new QuickAddDesktopControl(UI_ViewQuickAddDesktop, channelScenes.desktop),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_add.onClick(this, () => PageGlobals.saveApkShortcutQuick())
    this.view.m_btn_get_reward.onClick(this, () =>
      ServiceTask.getInstance().requestC_Role_TakeTask(taskOf(ChannelTask.desktop)!.id),
    )
  }

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  override updateOnHide(): void {
    // Needed however the panel was closed, or the pop-ups waiting behind it would not follow.
    go.nextPopUp()
  }

  protected override draw(): void {
    const task = taskOf(ChannelTask.desktop)
    // The panel closes itself here when the task is missing or taken, so the claim button only has
    // to send its request. Past this line the task is open or finished.
    if (!task || task.state === TaskState.taken) return void this.hideScene()
    this.view.c_state.pageIf('claim', task.state === TaskState.finished)
    showDrops(this.view.m_list_reward, task.tableData.prizeID)
  }
}
