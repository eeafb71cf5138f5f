import { word } from '@/globals/word'
import { UI_ViewActivityStageRewardPreview } from '@/guicode/viewuicode/activity_ocean_adventure'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { fitToList } from '@/modules/panels/fitToList'
import { showTask } from '@/modules/panels/showTask'
import { SendActivity } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VoOceanAdventureControl } from '../main/VoOceanAdventureControl'
import type { VOTroupeStageReward } from '../main/VoOceanAdventureData'
import { oceanScenes } from '../scenes'

export const claimStage = (activityID: number, { prizeId }: VOTroupeStageReward): void =>
  SendActivity.__cs__p_activity_luckytroupe_receiveprize({ activityID, prizeID: prizeId })

/** All prizes for coins spent. */
export class ActivityStageRewardPreviewControl extends EventPage<UI_ViewActivityStageRewardPreview> {
  static readonly getInstance = single(
    () => new ActivityStageRewardPreviewControl(UI_ViewActivityStageRewardPreview, oceanScenes.stages),
  )

  protected override draw(): void {
    const { allStageRewardList = [], costNum = 0 } =
      VoOceanAdventureControl.getInstance().oceanAdventureData ?? {}
    this.view.m_list_task.fill(allStageRewardList, (row, stage) =>
      showTask(row, {
        title: word('ocean_adventure_draw_tip_3', stage.totalNum),
        count: costNum,
        goal: stage.totalNum,
        rewards: stage.prize,
        isClaimed: stage.state === 'claimed',
        claim: () => claimStage(this.activityID, stage),
      }),
    )
    fitToList(this.view, this.view.m_list_task)
  }
}
