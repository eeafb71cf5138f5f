import { UI_ViewEveryDayGiftNew } from '@/guicode/viewuicode/activity_everyday_goodgift_new'
import { hasRedPoint, shownEvent } from '@/modules/activitys/events'
import { showDayGift, showDayGifts } from '@/modules/activitys/kit/dayGifts'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { dayGiftsOf, finalPrizeOf, openHelp } from './giftRows'
import { goodGiftScenes } from './scenes'
import { FESTIVE_WEEKS, VoEveryDayGoodGiftControl } from './vos/VoEveryDayGoodGiftControl'

type Week = keyof typeof FESTIVE_WEEKS

/** The anniversary's weeks of gifts: a tab for each that runs. */
export class EveryDayGiftNewControl extends EventPage<UI_ViewEveryDayGiftNew> {
  static readonly getInstance = single(
    () => new EveryDayGiftNewControl(UI_ViewEveryDayGiftNew, goodGiftScenes.festive),
  )

  declare private tabs: Tabs<Week>

  override initOnceWhenOnShow(): void {
    const tab = (week: Week) => ({
      title: `good_gift_${week}` as const,
      wanted: () => shownEvent(FESTIVE_WEEKS[week]),
      redPoint: () => hasRedPoint(FESTIVE_WEEKS[week]),
      prizes() {
        const activity = shownEvent(FESTIVE_WEEKS[week])
        return activity ? VoEveryDayGoodGiftControl.getInstance().duePrizes(activity) : []
      },
    })
    this.tabs = new Tabs(
      this,
      { primary: tab('primary'), middle: tab('middle'), high: tab('high') },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
    this.view.m_btn_help.onClick(this, openHelp)
  }

  override updateOnShow(): void {
    this.tabs.openLit('primary')
  }

  protected override draw(): void {
    const { view } = this
    const week = shownEvent(FESTIVE_WEEKS[this.tabs.current]) ?? this.activity
    const final = finalPrizeOf(week)
    view.m_txt_line.visible =
      final.state !== 'claimed' && VoEveryDayGoodGiftControl.getInstance().mayEarnFinal(week)
    showDayGift(view.m_item_final, final)
    showDayGifts(view.m_list_day, dayGiftsOf(week), this.tabs.current)
  }
}
