import { untilMidnight } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { UI_ViewCheapGift } from '@/guicode/viewuicode/activity_week_gift'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear, showGears } from '@/modules/activitys/kit/gearShelf'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { type Tab, Tabs } from '@/modules/panels/Tabs'
import { priceText } from '@/modules/recharge/priceText'
import { single } from '@/utils/single'
import { weekGiftScenes } from '../scenes'
import { GiftTab, VoCheapGiftControl } from '../vos/VoCheapGiftControl'

type TabName = keyof typeof GiftTab

const TIPS = {
  once: 'gift_shop_once_tips',
  day: 'activity_cheap_gift_day_tips',
  week: 'activity_cheap_gift_week_tips',
  month: 'activity_cheap_gift_month_tips',
  weekend: 'gift_shop_weekend_tips',
} as const

/** A shelf of packs for each period in which their limits start anew. */
export class CheapGiftControl extends EventPage<UI_ViewCheapGift> {
  static readonly getInstance = single(() => new CheapGiftControl(UI_ViewCheapGift, weekGiftScenes.shop))

  private readonly store = VoCheapGiftControl.getInstance()
  declare private tabs: Tabs<TabName>

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const tab = (name: TabName): [TabName, Tab] => [
      name,
      {
        title: `gift_shop_tab_${name}`,
        wanted: () => store.activityData.includes(GiftTab[name]),
        redPoint: () => store.getActivityRedPointByClientType(GiftTab[name]),
      },
    ]
    const tabs = Object.fromEntries((Object.keys(GiftTab) as TabName[]).map(tab)) as Record<TabName, Tab>
    this.tabs = new Tabs(this, tabs, { list: view.m_btn_list, fillsWidth: true })
    view.m_btn_recharge.onClick(this, () => store.dayPackage && buyGear(store.dayPackage))
  }

  override updateOnShow(): void {
    this.tabs.openLit('once')
  }

  protected override draw(): void {
    const { view, store } = this
    const name = this.tabs.current
    const isDay = name === 'day'
    const dayPackage = isDay ? store.dayPackage?.product : undefined
    view.m_txt_info.text = word(dayPackage ? 'txt_pack_recharge_rmb' : TIPS[name])
    view.c_show_time.pageIf('no end', name === 'once')
    view.c_package_rmb.pageIf('on offer', dayPackage)
    view.m_btn_recharge.title = word('gift_shop_all', priceText(dayPackage?.money ?? 0))
    showGears(view.m_item_list, store.getActivityData(GiftTab[name]))
    this.countdown(view.m_text_time, () =>
      isDay ? untilMidnight() : (VOActivityControl.getInstance().running(GiftTab[name])?.leftSeconds ?? 0),
    )
  }
}
