import { UI_ViewQixiFestival } from '@/guicode/viewuicode/activity_qixi_festival'
import { gearsOf, hasFreeGear } from '@/modules/activitys/gears'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { showGoods } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { duePrizes } from '@/modules/activitys/milestones'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { ActivityQueQiaoGameControl } from './ActivityQueQiaoGame/ActivityQueQiaoGameControl'
import { VoQueQiaoGameControl } from './ActivityQueQiaoGame/VoQueQiaoGameControl'
import { Qixi, qixiPart, qixiTaskRedPoint } from './qixiParts'
import { qixiScenes } from './scenes'

/** The Qixi festival: the magpie bridge, the shop and the packs. */
export class ActivityQiXiFestivalMainControl extends EventPage<UI_ViewQixiFestival> {
  static readonly getInstance = single(
    () => new ActivityQiXiFestivalMainControl(UI_ViewQixiFestival, qixiScenes.main),
  )

  private readonly store = VoQueQiaoGameControl.getInstance()
  declare private tabs: Tabs<'bridge' | 'shop' | 'gifts'>

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    this.tabs = new Tabs(
      this,
      {
        bridge: {
          title: 'qixi_tab_bridge',
          part: new ActivityQueQiaoGameControl(view.m_view_game, this, () => this.tabs.open('gifts')),
          wanted: () => qixiPart('bridge'),
          prizes: () => duePrizes(store.milestones),
          redPoint: () => store.hasFeathers || qixiTaskRedPoint(),
        },
        shop: { title: 'qixi_tab_shop', wanted: () => qixiPart('shop') },
        gifts: {
          title: 'qixi_tab_gifts',
          wanted: () => qixiPart('gifts'),
          redPoint: () => hasFreeGear(Qixi.gifts),
        },
      },
      { list: view.m_list_btn, fillsWidth: true, pages: view.c_tab },
    )
  }

  override updateOnShow(): void {
    this.tabs.openLit('bridge')
  }

  protected override draw(): void {
    const { view } = this
    const { current } = this.tabs
    const bridge = this.store.milestones.at(-1)
    view.m_txt_line.visible = !bridge || bridge.state === 'not reached'
    const goods = current === 'shop' ? goodsOf(qixiPart('shop')!.m_atyID) : []
    showPurse(
      view.m_loader_currency,
      view.m_txt_currency_num,
      goods[0]?.exchangeData.commonCost[0] ?? this.store.cost,
    )
    if (current === 'shop') showGoods(view.m_list_convert, goods)
    if (current === 'gifts') showGears(view.m_recharge_list, gearsOf(Qixi.gifts))
    standBelow(view.m_host, current === 'gifts' ? view.m_recharge_list : view.m_list_convert)
  }
}
