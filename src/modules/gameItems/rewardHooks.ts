import { Dispatcher } from '@/engine/Dispatcher'
import type { RealItem } from '@/modules/item_datas/VOItemBase'

/** Opens the chests in the bag, one after the other. */
export interface BoxOpener {
  isAutoOpen: boolean
  /** The exchange that bought the chest which is being opened. */
  exchangeID: number
  autoOpenBox(): void
  /** Those that wait, in their order. */
  getSortChestList(): readonly RealItem[]
  /** How many of a kind wait. */
  countOf(box: RealItem): number
  getBagTypeBoxNum(): number
}

/** What the reward pop-up has to know of other features. Each puts its answers here when it plugs itself in. */
export const rewardHooks = {
  /** Without one, chests are shown like any other reward. */
  boxOpener: undefined as BoxOpener | undefined,
  /** Chests of that kind that count towards the rebate so far, and how many it takes. */
  rebateOf: (_boxID: number): { readonly opened: number; readonly needed: number } | undefined => undefined,
  /** The drop that an open task pays for sharing a reward; 0 without one. */
  sharePrize: (): number => 0,
  /** The player has chosen to skip the show: of the diamond shop's chest, and of the gem draw. */
  skipsChestShow: (): boolean => false,
  skipsGemShow: (): boolean => false,
  /** The diamond shop's chest was bought by the button for five. */
  boughtFive: (): boolean => false,
}

/** For pages that go on, or draw themselves anew, when the player has seen their rewards. */
export const rewardEvents = new Dispatcher()
/** The pop-up is gone, in whatever way. With the items that it showed. */
export const REWARDS_HIDDEN = 'REWARDS_HIDDEN'
/** After that, if the player closed it and isn't buying again. */
export const REWARDS_CLOSED = 'REWARDS_CLOSED'
