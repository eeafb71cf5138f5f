import { checkNeedShow, hasUnseenRewards } from '@/modules/gameItems/showRewards'
import { HintControl } from '@/modules/hint/HintControl'
import { hint } from '@/modules/hint/hint'
import { expectGains } from '@/modules/item_datas/gains'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { SendcommonExchangeActivity } from '@/modules/protocol/commonexchangeactivity'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ownedOf } from '@/modules/utils/owned'
import type { ExchangeRecord } from './vo/ExchangeRecord'
import { ServiceMallControl } from './vo/ServiceMallControl'
import { VOExchangeControl } from './vo/VOExchangeControl'

// Buying with what is in the bag. Each function tells the player why not, and gives whether it has asked the server.

const LIMIT_COLOUR = 0xfff0db

/**
 * Whether the bag holds all of a price; asked right before it is paid. From then on the bag notes what is new, so that
 * the rewards can say so. Whoever lacks some is led to prizes that hold it, or else is offered more diamonds. Nothing is paid
 * before the rewards of the last payment show.
 */
export function canPay(price: readonly Drop[], times = 1): boolean {
  if (hasUnseenRewards()) {
    checkNeedShow()
    return false
  }
  const bag = VOItemControl.getInstance()
  const lacking = price.find(cost => ownedOf(cost) < cost.dropNum * times)
  if (!lacking) {
    bag.setMonitorAddItem(true)
    return true
  }
  if (leadToPrize(lacking.dropID, lacking.dropNum * times)) return false
  const item = VODropItemControl.getInstance().getVoItemByDropItem(lacking)
  if (item?.id === ItemId.gold) hint('common_prompt_gold_insufficient')
  else if (item?.id !== ItemId.diamond) hint('utils_notEnough', item?.getName())
  else {
    hint('common_prompt_diamond_insufficient')
    if (game.mayRecharge()) go.diamondTopUp()
  }
  return false
}

/** Whether level and limits allow so many more. */
export function mayExchange(record: ExchangeRecord, count = 1): boolean {
  const { conditionLevel, conditionWeekNum, conditionDayNum } = record.exchangeData
  const exceeded = (
    [
      ['common_convert_limit', record.limitInAll, record.totleNum],
      ['mall_limit_each_week', conditionWeekNum, record.weekNum],
      ['mall_limit_each_day', conditionDayNum, record.dayNum],
    ] as const
  ).find(([, limit, used]) => limit && used + count > limit)
  if (exceeded) HintControl.getInstance().hint(exceeded[0], LIMIT_COLOUR, exceeded[1])
  else if (game.level() < conditionLevel) hint('mall_level_needed', conditionLevel)
  else if (record.isOwned) hint('mall_already_owned')
  else return true
  return false
}

const isReady = (record: ExchangeRecord | undefined, count: number): boolean =>
  !!record && mayExchange(record, count) && canPay(record.getCostDropItem(), count)

export function buyExchange(exchangeID: number, count = 1): boolean {
  const store = VOExchangeControl.getInstance()
  if (!isReady(store.getExchange(exchangeID), count)) return false
  expectGains()
  ServiceMallControl.getInstance().requestC_Role_OnExchange(
    exchangeID,
    count,
    store.getExchangeGroupID(exchangeID),
  )
  return true
}

export function buyActivityExchange(activityID: number, exchangeID: number): boolean {
  const store = VOExchangeControl.getInstance()
  if (!isReady(store.getActivityExchageData(activityID, exchangeID), 1)) return false
  expectGains()
  const groupID = store.getActivityExchangeGroupID(activityID)
  SendcommonExchangeActivity.__cs__p_activity_onexchange({ activityID, exchangeID, groupID, exchangeNum: 1 })
  return true
}
