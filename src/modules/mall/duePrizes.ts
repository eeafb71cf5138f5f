import { PageGlobals } from '@/globals/PageGlobals'
import { packPrizes } from '@/modules/activitys/gears'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { game } from '@/modules/utils/game'
import { openMall } from './mallWays'
import { MALL_GIFTS } from './redPoints'
import { VoRandShopControl } from './vo/VoRandShopControl'

const GIFTS_ROW = 2

export const plugIn = (): void =>
  void prizePlaces.push(
    {
      prizes: () => (PageGlobals.getIOSShieldingRecharge() ? [] : VoRandShopControl.getInstance().freeGoods),
      open: () => openMall(),
    },
    { prizes: () => (game.mayRecharge() ? packPrizes(MALL_GIFTS) : []), open: () => openMall(GIFTS_ROW) },
  )
