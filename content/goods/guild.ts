import { GUILD_COIN } from '../../src/modules/game_union/guildKinds'
import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { chestPicture } from '../art/chests'
import { ShopBox } from '../guild'
import { type Goods, stacking } from '../items'

const box = { type: ItemType.randomChest, bag: BagKind.chests, canStacking: true }

export default [
  { id: GUILD_COIN, drawing: 'guild-coin', quality: 3, ...stacking },
  { id: ShopBox.small, drawing: () => chestPicture('silver'), quality: 2, ...box },
  { id: ShopBox.large, drawing: () => chestPicture('magic'), quality: 3, ...box },
  { id: ShopBox.grand, drawing: () => chestPicture('royal'), quality: 4, ...box },
] satisfies Goods[]
