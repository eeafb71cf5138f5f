import { word } from '@/globals/word'
import type { UI_ItemDayGift } from '@/guicode/viewuicode/game_activity'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showDrops } from '@/modules/panels/drops'
import { priceOf } from '@/modules/recharge/priceText'
import { game } from '@/modules/utils/game'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { showCost } from './showCost'

export type GiftState = UI_ItemDayGift['c_state']['page']

export interface DayGift {
  /** 0 for the final prize. */
  readonly day: number
  /** In place of the day. */
  readonly title?: string
  readonly state: GiftState
  readonly prize: readonly Drop[]
  /** Its box, in place of the usual one. */
  readonly picture?: string
  readonly isSpecial?: boolean
  /** What it costs: a product, or items. */
  readonly rechargeID?: number
  readonly cost?: Drop
  take?(): void
  /** Tells why it is not open, if that isn't just the day. */
  refuse?(): void
}

/** Whether any can be had now or on a later day. Else their page no longer speaks of gifts that wait. */
export const bringsMore = (gifts: readonly DayGift[]): boolean =>
  gifts.some(({ day, state }) => state === 'claim' || (day && !['claimed', 'missed'].includes(state)))

/**
 * An opening, or another shelf of the same list, begins with the first gift that waits, or else with one that can be bought.
 */
export function showDayGifts(list: UIList<UI_ItemDayGift>, gifts: readonly DayGift[], shelf?: unknown): void {
  list.fill(gifts, showDayGift)
  const waiting = gifts.findIndex(({ state }) => state === 'claim')
  const onOffer = gifts.findIndex(({ state }) => !['claimed', 'missed', 'not open'].includes(state))
  list.openAt(waiting < 0 ? onOffer : waiting, true, shelf)
}

export function showDayGift(row: UI_ItemDayGift, gift: DayGift): void {
  const { day, take, refuse = () => hint('activity_no_opening') } = gift
  row.name = `day_${day}`
  const isPaid = gift.cost || (gift.rechargeID && game.mayRecharge())
  // Else the days after the first one that is bought would seem to come with it.
  row.c_state.page = gift.state === 'not open' && isPaid ? 'on sale later' : gift.state
  row.c_is_final.pageIf('day gift', day)
  row.c_special.pageIf('special', gift.isSpecial)
  if (gift.picture) row.m_loader_box.url = gift.picture
  row.m_txt_day.text = gift.title ?? word('SigInSendGift_8', day)
  row.m_btn_buy.title = gift.rechargeID ? priceOf(gift.rechargeID) : ''
  for (const button of [row.m_btn_cost, row.m_btn_later]) showCost(button, gift.cost)
  if (gift.rechargeID) row.m_btn_later.title = priceOf(gift.rechargeID)
  showDrops(row.m_list_reward, gift.prize)
  row.m_click_locked.setClick(row, refuse)
  for (const button of [row.m_btn_buy, row.m_btn_cost, row.m_btn_get]) button.setClick(row, () => take?.())
}
