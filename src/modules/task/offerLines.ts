import { word } from '@/globals/word'
import { UI_ItemTaskMonthCard, UI_ItemTaskTimeBox } from '@/guicode/viewuicode/game_task'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { hint } from '@/modules/hint/hint'
import { type Line, line } from '@/modules/mall/shelves/lines'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { productsOf, renewText } from './new_monthcard/cardLines'
import { CardState, CardType } from './new_monthcard/cards'
import { VoNewMonthCardControl } from './new_monthcard/VoNewMonthCardControl'
import { isUsedUp, openVideoBox, videoBox } from './videoBox'

// What stands above the tasks of the day.

export function monthCardLines(): Line[] {
  const cards = VoNewMonthCardControl.getInstance()
  const { now: product } = productsOf(CardType.ordinary)
  const state = cards.checkMonthCardState()
  const isOpen = NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.monthCard)
  if (!product || !game.mayRecharge() || !(isOpen || state)) return []
  // Whoever has bought it in the shop may renew it here too.
  const mayBuy = () => isOpen || cards.checkMonthCardState()
  const buy = () => (mayBuy() ? RechargeControl.getInstance().buy(product.id) : hint('month_card_buy_tips'))
  const isDue = state === CardState.toClaim
  return [
    line(UI_ItemTaskMonthCard, row => {
      showItem(row, cards.dailyPrizeOf(CardType.ordinary)[0])
      row.m_txt_title.text = word(product.name)
      row.m_txt_info.text = state
        ? word('new_month_card_tips_1', cards.daysLeft(CardType.ordinary))
        : word('task_month_card_gives', product.prize[0]?.dropNum, cards.daysOf(CardType.ordinary))
      row.m_btn_buy.title = isDue ? word('mall_claim') : state ? renewText(product) : priceText(product.money)
      row.m_btn_buy.c_state.page = isDue ? 'no price' : 'open'
      row.m_btn_buy.setClick(row, () => (isDue ? cards.requestDailyPrize(CardType.ordinary) : buy()))
    }),
  ]
}

export function videoBoxLines(): Line[] {
  const box = videoBox()
  if (!box || !VideoAdControl.getInstance().isOffered) return []
  const { prize, maxNum } = box.m_timeBoxTableData
  return [
    line(UI_ItemTaskTimeBox, (row, page) => {
      row.c_state.page = isUsedUp(box) ? 'all opened' : box.m_boxNum ? 'box ready' : 'cooling down'
      showItem(row, prize[0])
      row.m_progress.max = maxNum
      row.m_progress.value = box.m_dayNum
      page.countdown(row.m_txt_time, box.nextTime, { word: 'task_box_ready_in' })
      row.m_btn_video.setClick(row, () => openVideoBox(box))
    }),
  ]
}
