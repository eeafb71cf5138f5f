import { type Drop, DropType, ItemId } from '../src/modules/item_datas/itemKinds'
import { GOLDEN_KEY, RandomChest } from './chests'
import { Crate, RELIC_SHARD, WHETSTONE } from './equipment'
import { allHeroes } from './heroes'
import { Chest, Good } from './prizes'

/** What the shop asks for one of each, in diamonds. Rainbow beans count as what they buy there. */
export const shopPrices = {
  [ItemId.gold]: 0.1,
  [ItemId.diamond]: 1,
  [ItemId.rainbow]: 6,
  [Good.stone]: 4,
  [Good.scroll]: 10,
  [Good.pith]: 10,
  [Good.chaosStone]: 10,
  [Good.coopCard]: 5,
  [Good.mask]: 36,
  [RELIC_SHARD]: 2.5,
  [WHETSTONE]: 2,
  [Crate.plain]: 15,
  [Crate.fine]: 80,
  [Crate.suit]: 200,
  [Good.gemTicket]: 36,
  [Good.runeTicket]: 12,
  [Good.adTicket]: 6,
  [Chest.wooden]: 20,
  [Chest.silver]: 80,
  [Chest.golden]: 200,
  [Chest.magic]: 500,
  [Chest.legend]: 1200,
  [Chest.diamond]: 300,
  [Chest.lucky]: 72,
  [Chest.choice]: 480,
  [GOLDEN_KEY]: 200,
  [RandomChest.legend]: 400,
} as const

/** The same for a hero's card, by its quality. */
const cardPrices = [1, 5, 40, 400] as const

const DIAMONDS_A_YUAN = 10

const prices = new Map<number, number>([
  ...allHeroes.map(({ id, quality }) => [id, cardPrices[quality - 1] ?? 0] as const),
  ...Object.entries(shopPrices).map(([id, price]) => [Number(id), price] as const),
])

/**
 * What the goods of a pack cost in the shop one by one, in whole yuan and given in cents. What it doesn't sell counts
 * nothing.
 */
export function worthOf(prize: readonly Partial<Drop>[]): number {
  const inDiamonds = prize.reduce(
    (sum, { dropType, dropID = 0, dropNum = 0 }) =>
      sum + (dropType === DropType.item ? dropNum * (prices.get(dropID) ?? 0) : 0),
    0,
  )
  return 100 * Math.floor(inDiamonds / DIAMONDS_A_YUAN)
}
