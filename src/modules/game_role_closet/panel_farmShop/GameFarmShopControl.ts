import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { UI_ItemListConvert } from '@/guicode/viewuicode/activity_common_convert'
import { UI_ViewFarmShop } from '@/guicode/viewuicode/game_role_closet'
import { showGoodCard } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { buyExchange, mayExchange } from '@/modules/mall/purchases'
import { confirmGoods, limitOf } from '@/modules/mall/shelves/wares'
import type { VOExchange } from '@/modules/mall/vo/VOExchange'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { ExchangeGroupTableData } from '@/staticdata/events'
import { single } from '@/utils/single'
import { WeeklyTimeRefreshControl } from '@/utils/WeeklyTimeRefreshControl'
import { ClosetShop } from '../closetShop'
import { closetScenes } from '../scenes'
import { VORoleClosetControl } from '../vos/VORoleClosetControl'

/** In the order in which they are listed. */
const STATES = ['for sale', 'needs charm', 'sold out', 'owned'] as const
/** More than any id. */
const OWN_HERO = 1_000_000

/** What is sold only once. The bag would still take another partner, for whom its level rises. */
const hasBought = (record: VOExchange): boolean =>
  record.isSoldOut && record.limitInAll === 1 && !!record.getExchangeItem()[0]?.isMe

function stateOf(record: VOExchange): (typeof STATES)[number] {
  if (record.isOwned || hasBought(record)) return 'owned'
  if (record.isSoldOut) return 'sold out'
  return VORoleClosetControl.getInstance().charm < record.exchangeData.condCharm ? 'needs charm' : 'for sale'
}

/** Heroes stand before all else, the player's own first; of fashion the finest. */
function weightOf(record: VOExchange): number {
  const [{ id, isMe, baseData }] = record.getExchangeItem()
  if (baseData?.type === ItemType.fashion) return id
  if (baseData?.type !== ItemType.hero) return 0
  return isMe ? OWN_HERO + id : id
}

/** What can be had comes first. */
const byPlace = (a: VOExchange, b: VOExchange): number =>
  STATES.indexOf(stateOf(a)) - STATES.indexOf(stateOf(b)) || weightOf(b) - weightOf(a)

/** The closet's shop: goods of the week, and fashions for good. */
export class GameFarmShopControl extends PanelControl<UI_ViewFarmShop> {
  static readonly getInstance = single(() => new GameFarmShopControl(UI_ViewFarmShop, closetScenes.shop))

  private readonly exchanges = VOExchangeControl.getInstance()
  declare private tabs: Tabs<keyof typeof ClosetShop>

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.tabs = new Tabs(
      this,
      { weekly: { title: 'closet_tab_weekly' }, fashions: { title: 'closet_tab_fashions' } },
      { list: view.m_list_tab, pages: view.c_shop_type, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.tabs.open('weekly')
    this.watch(this.exchanges, 'EXCHANGE_UPDATE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(VORoleClosetControl.getInstance(), 'ROLE_CLOSET_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const group = ExchangeGroupTableData.getData(ClosetShop[this.tabs.current])
    const records = (group?.exchangeIDs ?? []).flatMap(id => this.exchanges.getExchange(id) ?? [])
    const { m_loader_icon: icon, m_txt_num: count } = view.m_item_currency
    showPurse(icon, count, records[0]?.getCostDropItem()[0])
    view.m_txt_charm.visible = records.some(record => stateOf(record) === 'needs charm')
    this.countdown(view.m_txt_refresh_time, () => WeeklyTimeRefreshControl.getInstance().getLeftTime() / 1000)
    view.m_list_equipment.fill(records.toSorted(byPlace), drawOffer)
    standBelow(view.m_host, view.m_list_equipment)
  }
}

function drawOffer(card: UI_ItemListConvert, record: VOExchange): void {
  const { id, condCharm, exchangeItem } = record.exchangeData
  const [price] = record.getCostDropItem()
  const state = stateOf(record)
  const isEarly = state === 'needs charm'
  showGoodCard(card, {
    key: id,
    goods: exchangeItem[0],
    note: isEarly ? word('closet_needs_charm', condCharm) : state === 'for sale' ? limitOf(record) : '',
    price,
    isEarly,
    gone:
      state === 'owned' ? word('closet_owned') : state === 'sold out' ? word('closet_sold_out') : undefined,
    tap() {
      if (isEarly) hint('closet_needs_charm', condCharm)
      else if (state === 'owned') hint('mall_already_owned')
      else if (mayExchange(record)) confirmGoods(exchangeItem[0], price, () => buyExchange(id))
    },
  })
}
