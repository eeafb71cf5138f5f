/*
 * Shows the current box: how many friends it needs, who has come so far and what is inside. One
 * button serves two ends, taking the prize when the task is finished and inviting until then. The
 * store picks the box, so after one is taken the next redraw shows the following one, or hides the
 * panel when none is left.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewDeedFriendNew1 } from '@/guicode/viewuicode/game_deedfriend'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { openBondedFriends } from '../deedFriendWays'
import { deedFriendScenes } from '../scenes'
import { VODeedFriendControl } from '../vos/VODeedFriendControl'
import { invite, showBonded } from './showBonded'

/** A box for each of the first friends whom the player brings. It closes when all are taken. */
export class DeedFriendNew1Control extends PanelControl<UI_ViewDeedFriendNew1> {
  static readonly getInstance = single(
    () => new DeedFriendNew1Control(UI_ViewDeedFriendNew1, deedFriendScenes.box),
  )

  private readonly store = VODeedFriendControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    view.m_btn_more.onClick(this, openBondedFriends)
    view.m_btn_getordeed.onClick(this, () => {
      // Asked at the click, not kept from the last draw, so that a task finished since then is
      // taken.
      const task = store.getCurrentTask()
      if (task?.state === TaskState.finished) ServiceTask.getInstance().requestC_Role_TakeTask(task.id)
      else invite()
    })
    // Covers the friends' own prizes and the list and daily tasks, which lie behind this button.
    // The box itself has its own button here.
    this.redPoint(view.m_btn_more, () => store.hasPrizes)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'DEED_FRIEND_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  protected override draw(): void {
    const { view, store } = this
    const task = store.getCurrentTask()
    if (!task) return void this.hideScene()
    // One slot for each friend the box needs. With 3 needed and 2 friends the third entry is
    // undefined, which showBonded draws as an empty place that invites.
    const counted = Array.from({ length: task.fenmu }, (_, at) => store.m_allFriendList.at(at))
    view.c_btn_state.pageIf('claim', task.state === TaskState.finished)
    view.m_btn_getordeed.title = word(
      task.state === TaskState.finished ? 'cond_share_btn_get' : 'cond_share_btn_share',
    )
    view.m_txt_desc.text = word('deed_friend_box_desc', task.fenmu)
    view.m_list_deed.fill(counted, (slot, friend) => showBonded(slot, friend))
    showItem(view.m_btn_info, itemsOf(task.tableData.prizeID)[0])
  }
}
