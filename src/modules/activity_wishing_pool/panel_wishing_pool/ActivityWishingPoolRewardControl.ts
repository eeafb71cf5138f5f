import { word } from '@/globals/word'
import { UI_ViewActivityWishingPoolReward } from '@/guicode/viewuicode/activity_wishing_pool'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { showDrops } from '@/modules/panels/drops'
import { ActivityWishingPoolTableDataUtils } from '@/modules/utils/draws'
import { single } from '@/utils/single'
import { wishingScenes } from '../scenes'

/** What each round holds, and what a wish costs there. */
export class ActivityWishingPoolRewardControl extends EventPage<UI_ViewActivityWishingPoolReward> {
  static readonly getInstance = single(
    () => new ActivityWishingPoolRewardControl(UI_ViewActivityWishingPoolReward, wishingScenes.rewards),
  )

  protected override draw(): void {
    const rounds = ActivityWishingPoolTableDataUtils.getWishingPoolByActivityID(this.activityID) ?? []
    this.view.m_list_reward.fill(
      rounds,
      (row, { rewardLeveInfo, finalRewardNum, prizeReward, costItem: [price] }) => {
        row.m_txt_title.text = word(rewardLeveInfo)
        row.m_txt_num.text = word('wish_pool_final_count', finalRewardNum)
        row.m_loader_cost.url = iconOf(price)
        row.m_txt_cost.text = `x${price.dropNum}`
        showDrops(row.m_list_prize, prizeReward)
      },
    )
  }
}
