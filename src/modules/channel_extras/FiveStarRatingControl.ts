/*
 * Asks the player to rate the app and hands out the reward of the rating task. Either answer is
 * stored in the client data, which keeps the question from being offered again. Rating counts the
 * task up and opens the store; the panel stays open meanwhile, so that the reward can be claimed
 * once the task is finished.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewFiveStarRating } from '@/guicode/viewuicode/game_fivestar_rating'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { showDrops } from '@/modules/panels/drops'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { count, taskOf } from './channelState'
import { ChannelTask } from './channelTasks'
import { channelScenes } from './scenes'

/** Asks once for a rating in the app's store. */
export class FiveStarRatingControl extends PanelControl<UI_ViewFiveStarRating> {
  static readonly getInstance = single(
    () => new FiveStarRatingControl(UI_ViewFiveStarRating, channelScenes.rating),
  )

  override initOnceWhenOnShow(): void {
    const { m_btn_good_reputation: rate, m_btn_repulse: decline, m_btn_get: claim } = this.view
    // Rating and declining both count as an answer. Claiming does not, as it can only follow one.
    for (const answer of [rate, decline])
      answer.onClick(this, () => game.setClientData(ClientSlot.ratingAnswered, 1))
    // Rating is left out here, because its reward is still to be claimed on this panel.
    for (const last of [decline, claim]) last.onClick(this, this.hideScene)
    claim.onClick(this, () =>
      ServiceTask.getInstance().requestC_Role_TakeTask(taskOf(ChannelTask.rating)!.id),
    )
    rate.onClick(this, () => {
      // Counted on the way to the store, without waiting for a result. `count` ignores a task that
      // is no longer open, so pressing again adds nothing.
      count(taskOf(ChannelTask.rating))
      PlatformSdkControl.getInstance().gotoAppStarRating()
    })
  }

  override updateOnShow(): void {
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
  }

  override updateOnHide(): void {
    // The entrance depends on the stored answer as well, and storing that raises no task event, so
    // it is refreshed by hand.
    AreaButtonsControl.getInstance().updateEntrance(EntranceId.rating)
  }

  protected override draw(): void {
    const task = taskOf(ChannelTask.rating)
    this.view.c_reward_state.pageIf('claimable', task?.state === TaskState.finished)
    showDrops(this.view.m_list_reward, task?.tableData.prizeID ?? [])
  }
}
