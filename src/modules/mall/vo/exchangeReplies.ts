import { isOverseas } from '@/globals/PageGlobals'
import { flyRewards } from '@/modules/gameItems/flyItem/flyRewards'
import { isWaitingBox } from '@/modules/gameItems/rewardItems'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { endGains } from '@/modules/item_datas/gains'
import { type Drop, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { isRefused } from '@/modules/panels/replies'
import type { PTCL_S_Activity_OnExchange } from '@/modules/protocol/commonexchangeactivity'
import type { PTCL_S_Role_OnExchange, PTCL_S_Role_RandShopBuy } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { MallTab, mallOnStage } from '../mallTabs'
import { VOExchangeControl } from './VOExchangeControl'

/** Of the plain goods, these get the reward pop-up. */
const WORTH_A_POP_UP: readonly number[] = [4, ItemId.doubleMedalCard, 41, 77, 78]
const PLAIN: readonly number[] = [ItemType.ordinary, ItemType.timedCard]

const firstItemOf = (prize: readonly Drop[]): VOItemBase | undefined =>
  prize[0] && VODropItemControl.getInstance().getVoItemByDropItem(prize[0])

function showGoods(prize: readonly Drop[]): void {
  const first = firstItemOf(prize)
  if (!first || isWaitingBox(first)) return
  const type = first.baseData?.type ?? ItemType.ordinary
  if (PLAIN.includes(type) && !WORTH_A_POP_UP.includes(first.id)) flyRewards(prize)
  // On the page of all boards the new one is in sight already.
  else if (type === ItemType.mapSkin && mallOnStage.tab !== MallTab.skin)
    hint('map_skin_buy_success', first.getName())
  else showRewards(prize)
}

const FAILURE = 'role_onexchange error='

export function recieveExchange(reply: PTCL_S_Role_OnExchange): void {
  const isDone = !isRefused(reply, FAILURE)
  if (isDone) showGoods(reply.prize)
  endGains()
  if (isDone) VOExchangeControl.getInstance().event('EXCHANGE_DONE', reply)
}

export function recieveActivityExchange(reply: PTCL_S_Activity_OnExchange): void {
  if (isRefused(reply, FAILURE)) endGains()
  else showRewards(reply.prize)
}

export function recieveRandShopBuy(reply: PTCL_S_Role_RandShopBuy): void {
  // Midnight has put other goods there while the player was asked.
  const isDone = !isRefused(reply, { [Refusal.closed]: 'mall_restocked' })
  const first = isDone ? firstItemOf(reply.prize) : undefined
  const isPlain = first?.baseData?.type === ItemType.ordinary
  const isOnSkinTab = mallOnStage.tab === MallTab.skin
  if (isDone && (mallOnStage.tab || isOverseas())) hint('daily_challenge_buy_times_succeed')
  if (isPlain && !isOnSkinTab) flyRewards(reply.prize)
  else if (first && !isWaitingBox(first)) showRewards(reply.prize)
  endGains()
}
