import { ItemId } from '../src/modules/item_datas/itemKinds'
import { Shown } from './chests'
import type { Share } from './drops'
import { gold } from './prizes'

/**
 * Victories bring more gold to who has more trophies, and so do chests and the patrol: with so many twice as much as at the
 * beginning, with twice as many three times as much, and so on.
 */
export const GOLD_GROWS_EVERY = 1000
const MOST_TIMES = 10

/** Of a chest. `least` is for a newcomer. */
export const growingGold = (least: number): Share => ({
  sure: [gold(least)],
  addition: 1,
  additionValue1: (10_000 / GOLD_GROWS_EVERY) * least,
  additionMax: MOST_TIMES * least,
  showBaseNum: least,
  showType: { type: Shown.item, itemId: ItemId.gold },
  showNum: String(least),
})
