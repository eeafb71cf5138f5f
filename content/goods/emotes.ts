import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { emotes } from '../emotes'
import { type Goods, look } from '../items'

export default Object.values(emotes).map(([id, drawing]) => ({
  id,
  drawing,
  quality: 1,
  info_word: 'item_info_emote' as const,
  ...look(ItemType.expression, 10),
})) satisfies Goods[]
