import { PageGlobals } from '@/globals/PageGlobals'
import { packPrizes } from '@/modules/activitys/gears'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { ownedOf } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { MallClientTableData } from '@/staticdata/shop'
import { openMall } from './mallWays'
import { isShelfOpen, MALL_GIFTS } from './redPoints'
import { VOExchangeControl } from './vo/VOExchangeControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

const GIFTS_ROW = 2
const CHESTS_ROW = 6
const SILK_ROW = 18

/** In the chests that fill up with time. */
const ofTimeBoxes = (): Drop[] =>
  VoTimeBoxControl.getInstance().shopBoxes.flatMap(({ m_boxNum, m_timeBoxTableData: { prize } }) =>
    prize.map(drop => ({ ...drop, dropNum: drop.dropNum * m_boxNum })),
  )

/** The skin draw's tickets, as far as the player's silk and the week allow. */
function masksForSilk(): Drop[] {
  const row = isShelfOpen(SILK_ROW) ? MallClientTableData.getData(SILK_ROW) : undefined
  return VOExchangeControl.getInstance()
    .getActivityExchanges(row?.activityID ?? 0)
    .filter(({ exchangeData }) => exchangeData.exchangeItem[0].dropID === setting('item_id_gold_mask'))
    .map(record => {
      const [price] = record.getCostDropItem()
      const dropNum = Math.min(record.getWeekLeftExchangeNum(), Math.floor(ownedOf(price) / price.dropNum))
      return { ...record.exchangeData.exchangeItem[0], dropNum }
    })
}

export const plugIn = (): void =>
  void prizePlaces.push(
    {
      prizes: () => (PageGlobals.getIOSShieldingRecharge() ? [] : VoRandShopControl.getInstance().freeGoods),
      open: () => openMall(),
    },
    { prizes: () => (isShelfOpen(GIFTS_ROW) ? packPrizes(MALL_GIFTS) : []), open: () => openMall(GIFTS_ROW) },
    { prizes: () => (isShelfOpen(CHESTS_ROW) ? ofTimeBoxes() : []), open: () => openMall(CHESTS_ROW) },
    { prizes: masksForSilk, open: () => openMall(SILK_ROW), isTrade: true },
  )
