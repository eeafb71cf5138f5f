/*
 * Fills one page with the goods of the current activity, read anew on each draw, and with a purse
 * for what they cost. The confirm button leads home until the tokens are won out; after that it is
 * grey and only gives a hint. Its look and its tap read the same getter.
 */
import { UI_ViewCommonConvert } from '@/guicode/viewuicode/activity_common_convert'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGoods } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { convertScenes } from './scenes'

/** The plain shop of an event: its tokens for goods. */
export class ActivityCommonConvertControl extends EventPage<UI_ViewCommonConvert> {
  static readonly getInstance = single(
    () => new ActivityCommonConvertControl(UI_ViewCommonConvert, convertScenes.main),
  )

  protected override readonly timeText = 'text_time'

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, () =>
      this.isWonOut ? hint('event_tokens_won') : go.homeTab(HomeTab.home),
    )
    this.view.m_btn_get.onClick(this, () => go.diamondTopUp())
  }

  protected override draw(): void {
    const { view } = this
    const goods = goodsOf(this.activityID)
    // The client type doubles as the page name or index, so one view serves several markets.
    view.c_market.selectedPage = this.activity.clientType
    view.m_txt_title.text = this.activity.title
    // The purse follows the first cost of the first good; with no goods it is handed undefined.
    showPurse(view.m_loader_cap_icon, view.m_cap_text_num, goods[0]?.exchangeData.commonCost[0])
    showGoods(view.m_convert_list, goods)
    // Set on each draw, while the tap asks again at its own time.
    view.m_btn_confirm.grayed = this.isWonOut
  }

  private get isWonOut(): boolean {
    return VOExchangeControl.getInstance().isWonOut(this.activityID)
  }
}
