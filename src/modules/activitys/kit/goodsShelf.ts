import { word } from '@/globals/word'
import type { UI_ItemListConvert } from '@/guicode/viewuicode/activity_common_convert'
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

export function showGood(row: UI_ItemListConvert, good: VoActivityExchange): void {
  const { exchangeID, exchangeItem, commonCost, icon, conditionLevel, conditionDayNum, conditionWeekNum } =
    good.exchangeData
  const isTooEarly = game.level() < conditionLevel
  const limit = good.getMaxExchagneNum()
  const limited = conditionDayNum ? 'mall_limit_day' : conditionWeekNum ? 'mall_limit_week' : 'live_tv_text2'
  const lefts = [good.getDayLeftExchangeNum(), good.getWeekLeftExchangeNum(), good.getTotleLeftExchangeNum()]
  row.name = `good_${exchangeID}`
  row.m_txt_name.text = showItem(row, exchangeItem[0])?.data.database.getName() ?? ''
  row.m_txt_sale.text = isTooEarly
    ? word('event_good_level', conditionLevel)
    : word(limited, Math.min(limit, ...lefts.filter(left => left >= 0)), limit)
  row.m_discount_icon.url = icon
  row.c_buy_condition.pageIf('limited', !good.isOwned && (limit || isTooEarly))
  row.c_state.pageIf('sold out', isGone(good))
  row.m_text_sellout.text = word(good.isOwned ? 'mall_owned' : 'UI_describe_53')
  showCost(row.m_btn_cost, commonCost.at(0))
  for (const button of [row.m_btn_cost, row.m_sellout]) button.setClick(row, () => confirmExchange(good))
}

/** Shows the good with its price, and trades if the player agrees. The limit is tested again then. */
export function confirmExchange(good: VoActivityExchange): void {
  if (!mayExchange(good)) return
  const { activityID, exchangeID, exchangeItem, commonCost } = good.exchangeData
  const trade = (): void => void buyActivityExchange(activityID, exchangeID)
  if (commonCost.length) confirmGoods(exchangeItem[0], commonCost[0], trade)
  else trade()
}
