import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { chatBubbleIcon } from '../art/chatBubbles'
import { bubbles } from '../chat'
import { type Goods, look } from '../items'

export default bubbles.map(bubble => ({
  id: bubble.id,
  quality: bubble.quality,
  drawing: () => chatBubbleIcon(bubble),
  ...look(ItemType.chatBubble, 10 * bubble.quality),
})) satisfies Goods[]
