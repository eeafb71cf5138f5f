import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import type { Done } from '@/engine/Callback'
import { EventType } from '@/modules/activitys/EventType'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { go } from '@/modules/utils/go'

// Ways into the shop, for other features.

export const withMall = onDemand(() => import('./MallMainControl'))
const withBuy = onDemand(() => import('./buy/MallBuyControl'))

/** At a shelf (`ShelfId`), if one is named. */
export const openMall = (rowID = 0): void =>
  withMall(({ MallMainControl }) => MallMainControl.getInstance().openScene(rowID))

/** Shows goods and their prices; `buy` runs if the player agrees. Without a price it only shows them. */
export const openMallBuy = (goods: VOItemBase, prices: readonly Drop[] = [], buy?: Done): void =>
  withBuy(({ MallBuyControl }) => MallBuyControl.getInstance().openMallBuyPanel1(goods, prices, buy))

export const openDiamondTopUp = panelOnDemand(() => import('./MallQuickShopControl'), 'MallQuickShopControl')

export const openWeeksCard = panelOnDemand(() => import('./weekscard/WeeksCardControl'), 'WeeksCardControl')

export const openMonthCards = (): void => go.activity(EventType.monthCards)
