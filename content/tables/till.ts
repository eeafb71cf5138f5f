import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { LimitTimeTableData, ShareImgTableData } from '../../src/staticdata/events'
import { item, rows } from '../rows'
import { exchanges } from '../shop'

const AD_TICKET = 22

export const [adTicketGroup, adTicket] = exchanges(814000, [
  { id: 814000, price: item(ItemId.gold, 500), goods: item(AD_TICKET) },
])

/** Why a minor can't pay, in the app. */
export const spendingNotices = rows(LimitTimeTableData, [
  { id: 15, timeTips: '未满8周岁的玩家不能充值。' },
  { id: 16, timeTips: '未满16周岁的玩家单次充值不能超过50元，每月不能超过200元。' },
  { id: 18, timeTips: '未满18周岁的玩家单次充值不能超过100元，每月不能超过400元。' },
  { id: 22, timeTips: '完成实名认证后才能充值。' },
])

export const shareImages = rows(ShareImgTableData, [
  { id: 2, shareDate: [{ shareTitle: 'share_title_invite' }] },
  { id: 11, shareDate: [{ shareTitle: 'share_title_first_win' }] },
])
