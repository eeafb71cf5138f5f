import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { boards } from '../boards'
import { type Goods, look } from '../items'

export default boards.map(({ id, quality, things: [drawing] }) => ({
  id,
  drawing,
  quality,
  ...look(ItemType.mapSkin, 100),
})) satisfies Goods[]
