import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { headFrame } from '../art/headFrames'
import { type Goods, look } from '../items'
import { Frame, portraits } from '../looks'
import { partners } from '../partners'

export default [
  ...Object.values(portraits).map(([id, drawing, quality]) => ({
    id,
    drawing,
    quality,
    ...look(ItemType.head, 10 * quality),
  })),
  {
    id: Frame.clover,
    drawing: () => headFrame('green', 'four-leaf-clover'),
    quality: 2,
    ...look(ItemType.headFrame, 20),
  },
  {
    id: Frame.graduate,
    drawing: () => headFrame('sky blue', 'graduation-cap'),
    quality: 3,
    ...look(ItemType.headFrame, 30),
  },
  ...partners.map(({ id, drawing, quality }) => ({
    id,
    drawing,
    quality,
    ...look(ItemType.partner, 10 * quality),
  })),
] satisfies Goods[]
