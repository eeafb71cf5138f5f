import { GUILD_COIN } from '../../src/modules/game_union/guildKinds'
import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { ShopBox } from '../guild'
import { type Goods, stacking } from '../items'

const box = { type: ItemType.randomChest, bag: BagKind.chests, canStacking: true }

export default [
  { id: GUILD_COIN, drawing: 'guild-coin', quality: 3, ...stacking },
  { id: ShopBox.small, drawing: 'guild-box', quality: 2, ...box },
  { id: ShopBox.large, drawing: 'guild-chest', quality: 3, ...box },
  { id: ShopBox.grand, drawing: 'guild-hoard', quality: 4, ...box },
] satisfies Goods[]
