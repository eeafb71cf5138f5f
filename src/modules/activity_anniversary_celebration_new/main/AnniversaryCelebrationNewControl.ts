import { UI_ViewCelebrationNewMain } from '@/guicode/viewuicode/activity_anniversary_celebrationNew'
import { openOldFriends } from '@/modules/activity_old_friends/openOldFriends'
import { VoOldFriendsMainControl } from '@/modules/activity_old_friends/VoOldFriendsMainControl'
import { EventType } from '@/modules/activitys/EventType'
import { refreshAgainRedPoint } from '@/modules/activitys/firstLook'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showDrops } from '@/modules/panels/drops'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { birthdayTasks, openTrain } from '../birthday'
import { birthdayScenes } from '../scenes'

/** The anniversary's present, and the ways to the old friends and to the train. */
export class AnniversaryCelebrationNewControl extends EventPage<UI_ViewCelebrationNewMain> {
  static readonly getInstance = single(
    () => new AnniversaryCelebrationNewControl(UI_ViewCelebrationNewMain, birthdayScenes.main),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_friends.onClick(this, openOldFriends)
    view.m_btn_celebration.onClick(this, () => go.activity(openTrain() ?? 0))
    view.m_btn_receive.onClick(this, () =>
      ServiceTask.getInstance().requestC_Role_TakeTask(birthdayTasks()[0].id),
    )
    this.redPoint(view.m_btn_receive, () => birthdayTasks().at(0)?.state === TaskState.finished)
    view.m_btn_close.onClick(this, () => {
      this.hideScene()
      go.nextPopUp()
    })
  }

  protected override draw(): void {
    const { view } = this
    const task = birthdayTasks().at(0)
    refreshAgainRedPoint(EventType.birthday)
    view.c_state.pageIf('claimed', !task || task.state === TaskState.taken)
    view.m_btn_friends.visible = VoOldFriendsMainControl.getInstance().isOpen
    view.m_btn_celebration.visible = !!openTrain()
    showDrops(view.m_list_anniversary_award, task?.tableData.prizeID ?? [])
  }
}
