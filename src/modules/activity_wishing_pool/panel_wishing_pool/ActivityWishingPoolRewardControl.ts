import { word } from '@/globals/word'
import { UI_ViewActivityWishingPoolReward } from '@/guicode/viewuicode/activity_wishing_pool'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showDrops } from '@/modules/panels/drops'
import { ActivityWishingPoolTableDataUtils } from '@/modules/utils/draws'
import { single } from '@/utils/single'
import { wishingScenes } from '../scenes'

/** What each round holds. */
export class ActivityWishingPoolRewardControl extends EventPage<UI_ViewActivityWishingPoolReward> {
  static readonly getInstance = single(
    () => new ActivityWishingPoolRewardControl(UI_ViewActivityWishingPoolReward, wishingScenes.rewards),
  )

  protected override draw(): void {
    const rounds = ActivityWishingPoolTableDataUtils.getWishingPoolByActivityID(this.activityID) ?? []
    this.view.m_list_reward.fill(rounds, (row, { rewardLeveInfo, finalRewardNum, prizeReward }) => {
      row.m_txt_title.text = word(rewardLeveInfo)
      row.m_txt_num.text = word('wish_pool_final_count', finalRewardNum)
      showDrops(row.m_list_prize, prizeReward)
    })
  }
}
