import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { chestPicture } from '../art/chests'
import { allChests, GOLDEN_KEY, RandomChest } from '../chests'
import { type Goods, stacking } from '../items'

const waiting = (type: number) => ({ type, bag: BagKind.chests, canStacking: true })
const random = waiting(ItemType.randomChest)

export default [
  ...allChests.map(({ id, look, quality }) => ({
    id,
    quality,
    drawing: () => chestPicture(look),
    ...waiting(ItemType.chest),
  })),
  { id: RandomChest.legend, drawing: 'wrapped-gift', quality: 4, ...random },
  { id: RandomChest.epicChoice, drawing: 'card-file-box', quality: 3, ...random },
  { id: RandomChest.luckyBag, drawing: 'lucky-bag', quality: 2, ...random },
  { id: RandomChest.training, drawing: 'backpack', quality: 3, ...random },
  { id: GOLDEN_KEY, drawing: 'key', quality: 3, ...stacking },
] satisfies Goods[]
