/*
 * Lets the player share an invitation and then take the day's prize. Once the share has gone out,
 * the client reports it as progress on the daily task; the task change redraws the panel, and
 * taking goes through the store, which notes that the daily prize is under way so that the reply
 * can be counted.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewDailyInvite } from '@/guicode/viewuicode/game_deedfriend'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { ShareControl } from '@/modules/share/ShareControl'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { Invitation } from '../deedKinds'
import { deedFriendScenes } from '../scenes'
import { VODeedFriendControl } from '../vos/VODeedFriendControl'

/** A small prize for sharing an invitation, once a day. */
export class DailyInviteControl extends PanelControl<UI_ViewDailyInvite> {
  static readonly getInstance = single(
    () => new DailyInviteControl(UI_ViewDailyInvite, deedFriendScenes.daily),
  )

  private readonly store = VODeedFriendControl.getInstance()

  override initOnceWhenOnShow(): void {
    // The report hangs on the share's callback, not on the click.
    this.view.m_btn_invite.onClick(this, () =>
      ShareControl.getInstance().shareMessageByID(() => this.report(), Invitation.daily),
    )
    // The store sends nothing unless the task is finished, so a click too early or too late does
    // no harm.
    this.view.m_btn_get.onClick(this, () => this.store.takeDailyPrize())
  }

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  protected override draw(): void {
    const task = this.store.dailyTask
    if (!task) return void this.hideScene()
    // The state's number is used as the page index, so the controller's pages must stand in the
    // order of TaskState.
    this.view.c_state_type.selectedIndex = task.state
    showItem(this.view.m_loader_item, itemsOf(task.tableData.prizeID)[0])
  }

  /** Only the client learns from the host that the invitation has left. */
  private report(): void {
    const task = this.store.dailyTask
    // Only an open task is counted up; sharing again after it is finished or taken reports
    // nothing.
    if (task?.state === TaskState.open) ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(1, task.id)
  }
}
