import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { type EmoteName, emotes } from '../emotes'
import { type Goods, look } from '../items'
import { emote } from '../skeletons/emotes'

export default Object.entries(emotes).map(([name, { id }]) => ({
  id,
  drawing: () => emote(name as EmoteName, 128),
  quality: 1,
  info_word: 'item_info_emote' as const,
  ...look(ItemType.expression, 10),
})) satisfies Goods[]
