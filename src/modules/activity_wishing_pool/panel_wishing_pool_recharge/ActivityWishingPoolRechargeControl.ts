import { UI_ViewActivityWishingPoolRecharge } from '@/guicode/viewuicode/activity_wishing_pool'
import { gearsOf, sellsOn } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { wishingScenes } from '../scenes'

/** Sells the coins of a pool. */
export class ActivityWishingPoolRechargeControl extends EventPage<UI_ViewActivityWishingPoolRecharge> {
  static readonly getInstance = single(
    () => new ActivityWishingPoolRechargeControl(UI_ViewActivityWishingPoolRecharge, wishingScenes.packs),
  )

  protected override readonly timeText = 'txt_time_num'

  protected override draw(): void {
    const gears = gearsOf(this.activity.clientType)
    this.view.m_txt_info.visible = sellsOn(gears)
    showGears(this.view.m_list_gear, gears)
    fitToList(this.view, this.view.m_list_gear)
  }
}
