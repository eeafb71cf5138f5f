import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { place } from '../art/icons'
import { picture } from '../art/svg'
import { ClosetGood, falling, fashions } from '../fashions'
import { type Goods, look, stacking } from '../items'

const upright = (shoe: string) =>
  picture(
    `upright-${shoe}`,
    128,
    128,
    `<g transform="rotate(${falling[shoe]} 64 64)">${place(shoe, 0, 0, 128)}</g>`,
  )

export default [
  { id: ClosetGood.thread, drawing: 'thread', quality: 2, ...stacking },
  { id: ClosetGood.button, drawing: 'ribbon', quality: 3, ...stacking },
  ...fashions.map(({ id, drawing, quality }) => ({
    id,
    drawing: drawing in falling ? () => upright(drawing) : drawing,
    quality,
    source_word: 'fashion_source' as const,
    ...look(ItemType.fashion, 10 * quality),
  })),
] satisfies Goods[]
