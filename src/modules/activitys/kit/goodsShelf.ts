import { word } from '@/globals/word'
import type { UI_ItemListConvert } from '@/guicode/viewuicode/activity_common_convert'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { buyActivityExchange, mayExchange } from '@/modules/mall/purchases'
import { confirmGoods } from '@/modules/mall/shelves/wares'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'
import { showItem } from '@/modules/panels/drops'
import { game } from '@/modules/utils/game'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { isGone, isInReach } from '../goods'
import { showCost } from './showCost'

/** `showGoods(view.m_list, goodsOf(this.activityID))`. What is gone stands last; what calls by a red point is in sight. */
export function showGoods(list: UIList<UI_ItemListConvert>, goods: readonly VoActivityExchange[]): void {
  const inOrder = goods.toSorted((a, b) => Number(isGone(a)) - Number(isGone(b)))
  list.fill(inOrder, showGood)
  list.openAt(inOrder.findIndex(isInReach))
}

/** Anything that stands in a shop. */
export interface GoodCard {
  /** Names its card. */
  readonly key: number
  readonly goods: Drop
  /** How many are left, or what the player lacks for it. */
  readonly note?: string
  readonly price?: Drop
  /** A tap only tells why it can't be had yet: its price is grey. */
  readonly isEarly?: boolean
  /** Why it can't be had any more: stands in place of the price. */
  readonly gone?: string
  /** The label of a bargain. */
  readonly label?: string
  tap(): void
}

export function showGoodCard(row: UI_ItemListConvert, card: GoodCard): void {
  const { key, goods, note = '', price, isEarly, gone = '', label = '' } = card
  row.name = `good_${key}`
  row.m_txt_name.text = showItem(row, goods)?.data.database.getName() ?? ''
  row.m_txt_sale.text = note
  row.m_discount_icon.url = label
  row.c_state.pageIf('sold out', gone)
  row.m_text_sellout.text = gone
  row.m_btn_cost.grayed = !!isEarly
  showCost(row.m_btn_cost, price)
  for (const button of [row.m_btn_cost, row.m_sellout]) button.setClick(row, () => card.tap())
}

export function showGood(row: UI_ItemListConvert, good: VoActivityExchange): void {
  const { exchangeID, exchangeItem, commonCost, icon, conditionLevel, conditionDayNum, conditionWeekNum } =
    good.exchangeData
  const limit = good.getMaxExchagneNum()
  const limited = conditionDayNum ? 'mall_limit_day' : conditionWeekNum ? 'mall_limit_week' : 'live_tv_text2'
  const lefts = [good.getDayLeftExchangeNum(), good.getWeekLeftExchangeNum(), good.getTotleLeftExchangeNum()]
  const stock = limit ? word(limited, Math.min(limit, ...lefts.filter(left => left >= 0)), limit) : ''
  showGoodCard(row, {
    key: exchangeID,
    goods: exchangeItem[0],
    note: good.isOwned
      ? ''
      : game.level() < conditionLevel
        ? word('event_good_level', conditionLevel)
        : stock,
    price: commonCost.at(0),
    gone: isGone(good) ? word(good.isOwned ? 'mall_owned' : 'UI_describe_53') : undefined,
    label: icon,
    tap: () => confirmExchange(good),
  })
}

/** Shows the good with its price, and trades if the player agrees. The limit is tested again then. */
export function confirmExchange(good: VoActivityExchange): void {
  if (!mayExchange(good)) return
  const { activityID, exchangeID, exchangeItem, commonCost } = good.exchangeData
  const trade = (): void => void buyActivityExchange(activityID, exchangeID)
  if (commonCost.length) confirmGoods(exchangeItem[0], commonCost[0], trade)
  else trade()
}
