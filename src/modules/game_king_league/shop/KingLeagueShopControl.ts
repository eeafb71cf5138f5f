import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { UI_ItemListConvert } from '@/guicode/viewuicode/activity_common_convert'
import { UI_ViewKingLeagueShop } from '@/guicode/viewuicode/game_kingLeague'
import { eventNews } from '@/modules/activitys/events'
import { showGoodCard } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import { confirmGoods } from '@/modules/mall/shelves/wares'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { SendKingsLeague } from '@/modules/protocol/kingsleague'
import { single } from '@/utils/single'
import { RankType } from '../leagueKinds'
import { danName } from '../leagueTexts'
import { kingLeagueScenes } from '../scenes'
import { VOKingLeagueControl } from '../vos/VOKingLeagueControl'
import {
  inShopOrder,
  type VOKingLeagueShopData,
  VOKingleagueShopControl,
} from '../vos/VOKingleagueShopControl'

/** The dan or the place that the player lacks for a good; empty if none, or if it is sold out anyway. */
function lackOf({ condition, ranks, isSoldOut }: VOKingLeagueShopData): string {
  if (isSoldOut) return ''
  const place = VOKingLeagueControl.getInstance().pageOf(RankType.world)?.myRank ?? 0
  if (condition) return word('kings_league_needs_dan', danName(condition))
  return ranks && (place < ranks[0] || place > ranks[1]) ? word('kings_league_needs_rank', ...ranks) : ''
}

function showGood(row: UI_ItemListConvert, good: VOKingLeagueShopData, at: number): void {
  const { exchangeItem, needItem, limits, isSoldOut, buy } = good
  // Of several limits, the one that is reached first.
  const [limit] = limits.toSorted((a, b) => a.left - b.left)
  const lack = lackOf(good)
  const refusal = lack || (isSoldOut && word('refusal_limit'))
  showGoodCard(row, {
    key: at + 1,
    goods: exchangeItem,
    note: lack || (limit ? word(`kings_league_limit_${limit.period}`, limit.left, limit.most) : ''),
    price: needItem,
    isEarly: !!lack,
    gone: isSoldOut ? word('UI_describe_53') : undefined,
    tap: () => (refusal ? hint(refusal) : confirmGoods(exchangeItem, needItem, buy)),
  })
}

/** Goods for league coins. */
export class KingLeagueShopControl extends PanelControl<UI_ViewKingLeagueShop> {
  static readonly getInstance = single(
    () => new KingLeagueShopControl(UI_ViewKingLeagueShop, kingLeagueScenes.shop),
  )

  private readonly store = VOKingleagueShopControl.getInstance()
  declare private tabs: Tabs<'normal' | 'activity'>

  override initOnceWhenOnShow(): void {
    const tabs = {
      normal: { title: 'kings_league_tab_normal' },
      activity: { title: 'kings_league_tab_activity' },
    } as const
    this.tabs = new Tabs(this, tabs, { list: this.view.m_list_tab, fillsWidth: true })
  }

  override updateOnShow(): void {
    this.watch(this.store, 'LEAGUE_SHOP_CHANGE')
    this.watch(VOKingLeagueControl.getInstance(), 'KING_LEAGUE_CHANGE')
    this.watch(VOExchangeControl.getInstance(), 'EXCHANGE_DONE')
    this.watch(eventNews, 'EVENT_NEWS')
    SendKingsLeague.__cs__p_kingsleague_synconexchangedata({})
  }

  protected override draw(): void {
    const { view, store } = this
    const goods =
      this.tabs.current === 'normal'
        ? store.listNormalExchange
        : [...store.listActivityExchange, ...store.listLeagueExchange]
    view.m_list_goods.fill(inShopOrder(goods), showGood)
    standBelow(view.m_host, view.m_list_goods)
    showPurse(view.m_item_kingscore.m_loader_icon, view.m_item_kingscore.m_txt_num, goods.at(0)?.needItem)
  }
}
