import { PageGlobals } from '@/globals/PageGlobals'
import { EventType } from '@/modules/activitys/EventType'
import { hasFreeGear } from '@/modules/activitys/gears'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { game } from '@/modules/utils/game'
import { MallClientTableData } from '@/staticdata/shop'
import { MallTab } from './mallTabs'
import { runningOfType } from './runningActivities'
import { ShelfId } from './ShelfId'
import { MallClientTableDataUtils } from './vo/MallClientTableDataUtils'
import { isSkinDraw, VoLuckDrawControl } from './vo/VoLuckDrawControl'
import { VoMallScoreRechargeControl } from './vo/VoMallScoreRechargeControl'
import { VoRandShopControl } from './vo/VoRandShopControl'
import { VoTimeBoxControl } from './vo/VoTimeBoxControl'

/** Client type of the events whose packs stand in the shop. */
export const MALL_GIFTS = 15
const TOP = 0

export const isSkinTabOpen = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.skinShop)

/**
 * It stands beside the events, which bring its tickets also where nothing is sold. There it waits until gems are open,
 * since its lock offers a card; elsewhere it comes with their tab on the heroes' page.
 */
export const isGemTabOpen = (): boolean =>
  !PageGlobals.getIOSShieldingRecharge() &&
  runningOfType(EventType.gemDraw).length > 0 &&
  (areGemsOpen() ||
    (game.mayRecharge() && NewOpenFunctionControl.getInstance().checkShow(FunctionId.legendGems)))

/** The tabs that the bar doesn't always have. The rainbow shelves follow the skins. */
const conditions: Readonly<Record<number, (() => boolean) | undefined>> = {
  [MallTab.rainbow]: () => false,
  [MallTab.skin]: isSkinTabOpen,
  [MallTab.gem]: isGemTabOpen,
  [MallTab.rune]: () =>
    NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.runeStones),
}

export const isTabOpen = (tab: number): boolean => conditions[tab]?.() ?? true

/** The tab on which the player finds a row. */
export const tabWith = ({ tab }: MallClientTableData): number =>
  tab === MallTab.rainbow ? MallTab.skin : tab

/** Whether the player finds this row in the shop now. */
export function isShelfOpen(rowID: number): boolean {
  const row = MallClientTableData.getData(rowID)
  return !!row && isTabOpen(tabWith(row)) && MallClientTableDataUtils.getVecMall(row.tab).includes(row)
}

/** Below a single one the daily picks can still be seen. */
const hasSeveralOffers = (): boolean =>
  VoMallScoreRechargeControl.getInstance().vecScoreRechargeGroup.length > 1

/**
 * What is to be had on a tab, from the top: the row of its shelf, and whether it waits. The month cards and the chests' rebate
 * call among the events already.
 */
const gifts: Readonly<Record<number, readonly (readonly [rowID: number, isDue: () => boolean])[]>> = {
  [MallTab.general]: [
    [ShelfId.dailyPicks, () => VoRandShopControl.getInstance().hasFreeGoods && hasSeveralOffers()],
    [TOP, () => VoRandShopControl.getInstance().hasFreeGoods],
    [ShelfId.chests, () => VoTimeBoxControl.getInstance().shopBoxes.some(box => box.m_boxNum > 0)],
    [ShelfId.activityGifts, () => hasFreeGear(MALL_GIFTS) && isShelfOpen(ShelfId.activityGifts)],
  ],
}

const dueGift = (tab: number) => gifts[tab]?.find(([, isDue]) => isDue())

/** Where a tab opens: at what its red point tells of, which may lie far down. */
export const firstRowOf = (tab: number): number => dueGift(tab)?.[0] ?? TOP

/** Whether something is to be had on a tab. */
export const tabRedPoints: Readonly<Record<number, (() => boolean) | undefined>> = {
  [MallTab.general]: () => !!dueGift(MallTab.general),
  [MallTab.skin]: () => isSkinTabOpen() && VoLuckDrawControl.getInstance().affords(isSkinDraw),
  [MallTab.gem]: () =>
    isGemTabOpen() &&
    areGemsOpen() &&
    VoLuckDrawControl.getInstance().affords(type => type === EventType.gemDraw),
  [MallTab.rune]: () =>
    isTabOpen(MallTab.rune) && VoLuckDrawControl.getInstance().affords(type => type === EventType.runeDraw),
}

export const isShowShopRedPoint = (): boolean => Object.values(tabRedPoints).some(isLit => isLit?.())
