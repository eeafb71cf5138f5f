import type { Picture } from '#views'
import { BagKind, DropType, ItemId, ItemType } from '../src/modules/item_datas/itemKinds'
import type { ItemTableData } from '../src/staticdata/items'
import { DAY_SECONDS } from '../src/utils/localDay'
import { item, type RowOf } from './rows'

/**
 * The goods of the game, each in a line: what its row says, and the drawing on its picture. Its words are
 * `item_name_<id>` and `item_source_<id>`, unless it names others. A feature lists its own in `goods/<feature>.ts`;
 * rows and pictures follow.
 */
export interface Goods extends RowOf<typeof ItemTableData.columns> {
  /** An icon's name, or what draws a picture of its own. */
  readonly drawing: string | (() => Picture)
  /**
   * It does nothing but open prizes, or serves for one season. What is owed of it is there at once, since by mail it would
   * come too late.
   */
  readonly opensPrizes?: true
}

export const itemIcon = (id: number): string => `ui/icon/item/${id}.png`
export const virtualIcon = (id: number): string => `ui/icon/virtual/${id}.png`

export const stacking = { type: ItemType.ordinary, bag: BagKind.goods, canStacking: true }
/** What an event runs on. What is left of it when the event ends can be used when it comes again. */
export const token = { ...stacking, desc_word: 'item_left_over' as const }
export const lasting = (days: number) => ({ expiryTime: days * DAY_SECONDS })
export const card = { type: ItemType.timedCard, bag: BagKind.timed, maxNum: 1 }
/** Nobody needs two of a look: the second one becomes diamonds. */
export const look = (type: number, diamonds: number) => ({
  type,
  bag: BagKind.looks,
  maxNum: 1,
  maxNumCompensate: [item(ItemId.diamond, diamonds)],
})

/** Their drawing is an ornament at the upper corner, if there is one. */
export const headFrames: readonly (Goods & { drawing: string })[] = [
  { id: 50001, drawing: '', quality: 1, ...look(ItemType.headFrame, 5) },
  { id: 50002, drawing: 'crown', quality: 4, ...look(ItemType.headFrame, 50) },
  { id: 50012, drawing: 'cherry-blossom', quality: 3, ...look(ItemType.headFrame, 20), ...lasting(7) },
]

/** Rewards that no bag holds. Their word is `virtual_item_name_<id>`. */
export const virtualGoods = [
  { id: DropType.score, drawing: 'trophy' },
  { id: DropType.themeMedals, drawing: 'sports-medal' },
  { id: DropType.experience, drawing: 'star' },
  { id: DropType.roguelikePower, drawing: 'high-voltage' },
  { id: DropType.guildExperience, drawing: 'shield' },
  { id: DropType.activityExperience, drawing: 'sparkles' },
] as const
