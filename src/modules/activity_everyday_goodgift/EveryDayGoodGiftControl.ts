import { UI_ViewEveryDayGoodGift } from '@/guicode/viewuicode/activity_everyday_goodgift'
import { bringsMore, showDayGifts } from '@/modules/activitys/kit/dayGifts'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { single } from '@/utils/single'
import { dayGiftsOf, finalPrizeOf, openHelp } from './giftRows'
import { goodGiftScenes } from './scenes'

/** One week of gifts in the hub, with its final prize as the last row. */
export class EveryDayGoodGiftControl extends EventPage<UI_ViewEveryDayGoodGift> {
  static readonly getInstance = single(
    () => new EveryDayGoodGiftControl(UI_ViewEveryDayGoodGift, goodGiftScenes.main),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, openHelp)
  }

  protected override draw(): void {
    const { view, activity } = this
    view.c_week.selectedPage = activity.clientType
    view.m_txt_title.text = activity.title
    const gifts = [...dayGiftsOf(activity), finalPrizeOf(activity)]
    view.m_txt_line.visible = bringsMore(gifts)
    showDayGifts(view.m_list_day, gifts)
  }
}
