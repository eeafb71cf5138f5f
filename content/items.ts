import { BagKind, DropType, ItemId, ItemType } from '../src/modules/item_datas/itemKinds'
import type { ItemTableData } from '../src/staticdata/items'
import { item, type RowOf } from './rows'
import { settings } from './settings'

/**
 * The goods of the game, each in a line: what its row says, and the drawing on its picture. Its words are
 * `item_name_<id>` and `item_source_<id>`. Rows and pictures follow from here.
 */
export interface Goods extends RowOf<typeof ItemTableData.columns> {
  readonly drawing: string
}

const DAY = 86_400

export const itemIcon = (id: number): string => `ui/icon/item/${id}.png`
export const virtualIcon = (id: number): string => `ui/icon/virtual/${id}.png`

const stacking = { type: ItemType.ordinary, bag: BagKind.goods, canStacking: true }
const lasting = (days: number) => ({ isExpiry: true, expiryTime: days * DAY })
const card = { type: ItemType.timedCard, bag: BagKind.timed, maxNum: 1 }
/** Nobody needs two of a look: the second one becomes diamonds. */
const look = (type: number, diamonds: number) => ({
  type,
  bag: BagKind.looks,
  maxNum: 1,
  maxNumCompensate: [item(ItemId.diamond, diamonds)],
})

export const goods: readonly Goods[] = [
  { id: settings.item_id_gold.value, drawing: 'coin', quality: 2, ...stacking },
  { id: settings.item_id_diamond.value, drawing: 'gem-stone', quality: 3, ...stacking },
  { id: settings.item_id_rainbow.value, drawing: 'rainbow', quality: 4, ...stacking },
  { id: settings.item_id_colours.value, drawing: 'yarn', quality: 3, ...stacking },
  { id: settings.item_id_gold_mask.value, drawing: 'performing-arts', quality: 4, ...stacking },
  { id: settings.item_id_goldpick.value, drawing: 'pick', quality: 2, ...stacking },
  { id: settings.item_id_cooparationCard.value, drawing: 'handshake', quality: 2, ...stacking },
  { id: settings.item_id_legendary_mark.value, drawing: 'glowing-star', quality: 5, ...stacking },
  { id: settings.recharge_ticket_id.value, drawing: 'admission-tickets', quality: 4, ...stacking },
  { id: 22, drawing: 'ticket', quality: 2, ...stacking },
  // Materials.
  { id: settings.item_id_evolve_stone.value, drawing: 'crystal-ball', quality: 3, ...stacking },
  { id: 300000, drawing: 'puzzle-piece', quality: 4, ...stacking },
  { id: 14, drawing: 'scroll', quality: 2, ...stacking },
  { id: 36, drawing: 'old-key', quality: 1, ...stacking },
  // Cards that work for a time.
  { id: ItemId.doubleMedalCard, drawing: 'military-medal', quality: 4, ...card, ...lasting(3) },
  { id: ItemId.autoQueueCard, drawing: 'hourglass-not-done', quality: 3, ...card, ...lasting(7) },
  // Heads, and the board that everybody has.
  { id: settings.createRole_headID.value, drawing: 'cat-face', quality: 1, ...look(ItemType.head, 5) },
  { id: 1002, drawing: 'dog-face', quality: 2, ...look(ItemType.head, 10) },
  { id: 1003, drawing: 'owl', quality: 3, ...look(ItemType.head, 20) },
  { id: 1004, drawing: 'unicorn', quality: 4, ...look(ItemType.head, 50) },
  {
    id: settings.item_id_define_mapskin.value,
    drawing: 'national-park',
    quality: 1,
    ...look(ItemType.mapSkin, 5),
  },
]

/** Their drawing is an ornament at the upper corner, if there is one. */
export const headFrames: readonly Goods[] = [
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
