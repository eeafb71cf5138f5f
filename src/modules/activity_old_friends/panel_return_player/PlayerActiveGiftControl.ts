import type { UI_ViewCelebrationGift } from '@/guicode/viewuicode/activity_old_friends'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { showTasks } from '@/modules/activitys/kit/taskList'
import { milestonesOf } from '@/modules/activitys/milestones'
import { PartControl } from '@/modules/panels/PartControl'
import { SendRole } from '@/modules/protocol/role'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ReturnTasks } from '../sides'
import { VoOldFriendsMainControl } from '../VoOldFriendsMainControl'

/** The returning player's tasks, and the gifts for the hearts that they pay. */
export class PlayerActiveGiftControl extends PartControl<UI_ViewCelebrationGift> {
  protected override draw(): void {
    const { view } = this
    const gifts = VoOldFriendsMainControl.getInstance().returnGifts
    const hearts = gifts[0]?.count ?? 0
    view.m_txt_total.text = hearts
    const steps = gifts.map(({ goal, rewards, isClaimed }) => ({
      need: goal,
      prize: rewards,
      isTaken: isClaimed,
    }))
    showMilestones(view.m_list_total, milestonesOf(hearts, steps), need =>
      SendRole.__cs__p_role_oldfriendactivityget({ index: gifts.find(({ goal }) => goal === need)?.id }),
    )
    showTasks(view.m_list_task, VOTaskControl.getInstance().getTaskListByClientType(ReturnTasks.gifts))
  }
}
