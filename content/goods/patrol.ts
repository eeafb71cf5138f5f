import { BagKind, ItemId, ItemType } from '../../src/modules/item_datas/itemKinds'
import { type Goods, stacking } from '../items'
import { crops, patrolBoxes, SPARE_SEEDS } from '../patrol'

export default [
  { id: ItemId.patrolPoint, drawing: 'compass', quality: 3, ...stacking },
  // Among the goods, since all that lies among the chests opens by itself.
  ...patrolBoxes.map(({ id, look, quality }) => ({
    id,
    drawing: `${look}-patrol-box`,
    quality,
    type: ItemType.chest,
    bag: BagKind.goods,
    canStacking: true,
  })),
  // A planted crop bears for ever, so spare seeds would pile up: beyond these each is worth a full harvest.
  ...crops.map(({ id, drawing, quality, most, prize }) => ({
    id,
    drawing,
    quality,
    ...stacking,
    maxNum: SPARE_SEEDS,
    maxNumCompensate: [{ ...prize, dropNum: prize.dropNum * most }],
  })),
] satisfies Goods[]
