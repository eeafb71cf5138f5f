import { PageGlobals } from '@/globals/PageGlobals'
import { packPrizes } from '@/modules/activitys/gears'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { ownedOf } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { MallClientTableData } from '@/staticdata/shop'
import { openMall } from './mallWays'
import { isShelfOpen, MALL_GIFTS } from './redPoints'
import { ShelfId } from './ShelfId'
import { VOExchangeControl } from './vo/VOExchangeControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

/** In the chests that fill up with time. */
const ofTimeBoxes = (): Drop[] =>
  VoTimeBoxControl.getInstance().shopBoxes.flatMap(({ m_boxNum, m_timeBoxTableData: { prize } }) =>
    prize.map(drop => ({ ...drop, dropNum: drop.dropNum * m_boxNum })),
  )

/** The skin draw's tickets, as far as the player's silk and the week allow. */
function masksForSilk(): Drop[] {
  const row = isShelfOpen(ShelfId.skinExchange)
    ? MallClientTableData.getData(ShelfId.skinExchange)
    : undefined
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
    {
      prizes: () => (isShelfOpen(ShelfId.activityGifts) ? packPrizes(MALL_GIFTS) : []),
      open: () => openMall(ShelfId.activityGifts),
    },
    {
      prizes: () => (isShelfOpen(ShelfId.chests) ? ofTimeBoxes() : []),
      open: () => openMall(ShelfId.chests),
    },
    { prizes: masksForSilk, open: () => openMall(ShelfId.skinExchange), isTrade: true },
  )
