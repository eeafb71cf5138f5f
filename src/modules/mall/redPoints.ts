import { hasFreeGear } from '@/modules/activitys/gears'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { game } from '@/modules/utils/game'
import { MallTab } from './mallTabs'
import { VoLuckDrawControl } from './vo/VoLuckDrawControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

/** Client type of the events whose packs stand in the shop. */
export const MALL_GIFTS = 15
const SKIN_SHOP = 1053

export const isSkinTabOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(SKIN_SHOP)

/** Whether something is to be had on a tab. */
export const tabRedPoints: Readonly<Record<number, (() => boolean) | undefined>> = {
  [MallTab.general]: () =>
    VoRandShopControl.getInstance().hasFreeGoods ||
    (game.mayRecharge() && hasFreeGear(MALL_GIFTS)) ||
    VoTimeBoxControl.getInstance().shopBoxes.some(box => box.m_boxNum > 0) ||
    VoNewMonthCardControl.getInstance().hasPrizeToTake,
  [MallTab.skin]: () => isSkinTabOpen() && VoLuckDrawControl.getInstance().affordsSkinDraw,
}

export const isShowShopRedPoint = (): boolean => Object.values(tabRedPoints).some(isLit => isLit?.())
