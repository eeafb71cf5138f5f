import { hasFreeGear } from '@/modules/activitys/gears'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { game } from '@/modules/utils/game'
import { runningOfType } from './mallHooks'
import { MallTab } from './mallTabs'
import { GEM_DRAW, isSkinDraw, VoLuckDrawControl } from './vo/VoLuckDrawControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

/** Client type of the events whose packs stand in the shop. */
export const MALL_GIFTS = 15
const SKIN_SHOP = 1053

export const isSkinTabOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(SKIN_SHOP)

export const isGemTabOpen = (): boolean => game.mayRecharge() && runningOfType(GEM_DRAW).length > 0

/** Whether something is to be had on a tab. */
export const tabRedPoints: Readonly<Record<number, (() => boolean) | undefined>> = {
  [MallTab.general]: () =>
    VoRandShopControl.getInstance().hasFreeGoods ||
    VoTimeBoxControl.getInstance().shopBoxes.some(box => box.m_boxNum > 0) ||
    (game.mayRecharge() && (hasFreeGear(MALL_GIFTS) || VoNewMonthCardControl.getInstance().hasPrizeToTake)),
  [MallTab.skin]: () => isSkinTabOpen() && VoLuckDrawControl.getInstance().affords(isSkinDraw),
  [MallTab.gem]: () =>
    isGemTabOpen() && areGemsOpen() && VoLuckDrawControl.getInstance().affords(type => type === GEM_DRAW),
}

export const isShowShopRedPoint = (): boolean => Object.values(tabRedPoints).some(isLit => isLit?.())
