import { ItemId, ItemType } from '../src/modules/item_datas/itemKinds'
import type { Goods } from './items'

/** The goods of all features: the default export of every file in `goods/`. */
export const goods: readonly Goods[] = Object.values(
  import.meta.glob<readonly Goods[]>('./goods/*.ts', { eager: true, import: 'default' }),
).flat()

const KNOWN_TO_ALL: readonly number[] = [ItemId.gold, ItemId.diamond]

/** Ordinary goods whose cell tells of them when it is tapped: what they are for, and where they come from. */
export const explainedGoods = goods.filter(
  ({ id, type }) => type === ItemType.ordinary && !KNOWN_TO_ALL.includes(id),
)
