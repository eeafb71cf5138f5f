import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { ClosetGood, fashions } from '../fashions'
import { type Goods, look, stacking } from '../items'

export default [
  { id: ClosetGood.thread, drawing: 'thread', quality: 2, ...stacking },
  { id: ClosetGood.button, drawing: 'ribbon', quality: 3, ...stacking },
  ...fashions.map(({ id, drawing, quality }) => ({
    id,
    drawing,
    quality,
    source_word: 'fashion_source' as const,
    ...look(ItemType.fashion, 10 * quality),
  })),
] satisfies Goods[]
