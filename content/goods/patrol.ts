import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { chestPicture } from '../art/chests'
import { type Goods, stacking } from '../items'
import { crops, PATROL_SCORE, patrolBoxes } from '../patrol'

export default [
  { id: PATROL_SCORE, drawing: 'compass', quality: 3, ...stacking },
  // Among the goods, since all that lies among the chests opens by itself.
  ...patrolBoxes.map(({ id, look, quality }) => ({
    id,
    quality,
    drawing: () => chestPicture(look),
    type: ItemType.chest,
    bag: BagKind.goods,
    canStacking: true,
  })),
  ...crops.map(({ id, drawing, quality }) => ({ id, drawing, quality, ...stacking })),
] satisfies Goods[]
