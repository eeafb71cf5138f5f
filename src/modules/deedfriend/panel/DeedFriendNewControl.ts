/*
 * Lists the invitation tasks, with those already taken at the end. It keeps no state: each task
 * change fetches the list, sorts it and fills the rows again, and the view is then fitted to the
 * list.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewDeedFriendNew } from '@/guicode/viewuicode/game_deedfriend'
import { fitToList } from '@/modules/panels/fitToList'
import { showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { mayInvite } from '../deedFriendWays'
import { InviteTasks } from '../deedKinds'
import { deedFriendScenes } from '../scenes'
import { invite } from './showBonded'

/**
 * A number, so that subtracting two of them sorts: 0 for what is still to come, 1 for what is
 * taken.
 */
const isTaken = ({ state }: VOTask): number => Number(state === TaskState.taken)

/** The prizes for inviting so many friends. */
export class DeedFriendNewControl extends PanelControl<UI_ViewDeedFriendNew> {
  static readonly getInstance = single(
    () => new DeedFriendNewControl(UI_ViewDeedFriendNew, deedFriendScenes.tasks),
  )

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  protected override draw(): void {
    // The table's order decides only when both are taken or both are not: an untaken task of order
    // 9 stands before a taken one of order 1. toSorted makes a new array, so the task store's own
    // list keeps its order.
    const tasks = VOTaskControl.getInstance()
      .getTaskListByShowType(InviteTasks.list)
      .toSorted((a, b) => isTaken(a) - isTaken(b) || a.tableData.order - b.tableData.order)
    // Without an invitation to send, the row gets no way to go.
    this.view.m_list_task.fill(tasks, (row, task) =>
      showTask(row, { ...shownTask(task), go: mayInvite() ? invite : undefined }),
    )
    fitToList(this.view, this.view.m_list_task)
  }
}
