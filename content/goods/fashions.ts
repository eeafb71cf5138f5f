import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { place } from '../art/icons'
import { picture } from '../art/svg'
import { ClosetGood, fashions, fitting } from '../fashions'
import { type Goods, look, stacking } from '../items'

function fitted(drawing: string) {
  const [degrees, x, y] = fitting[drawing]
  const turned = `<g transform="translate(${x} ${y}) rotate(${degrees} 64 64)">${place(drawing, 0, 0, 128)}</g>`
  return picture(`fitted-${drawing}`, 128, 128, turned)
}

export default [
  { id: ClosetGood.thread, drawing: 'thread', quality: 2, ...stacking },
  { id: ClosetGood.button, drawing: 'ribbon', quality: 3, ...stacking },
  ...fashions.map(({ id, drawing, quality }) => ({
    id,
    drawing: drawing in fitting ? () => fitted(drawing) : drawing,
    quality,
    source_word: 'fashion_source' as const,
    ...look(ItemType.fashion, 10 * quality),
  })),
] satisfies Goods[]
