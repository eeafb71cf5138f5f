import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { Crate, EQUIP_EXP, RELIC_SHARD, WHETSTONE } from '../equipment'
import { type Goods, stacking } from '../items'

const food = { ...stacking, type: ItemType.equipMaterial }
const crate = { type: ItemType.randomChest, bag: BagKind.chests, canStacking: true }

export default [
  { id: EQUIP_EXP, drawing: 'nut-and-bolt', quality: 2, ...food },
  { id: WHETSTONE, drawing: 'rock', quality: 3, ...food },
  { id: RELIC_SHARD, drawing: 'relic-shard', quality: 3, ...stacking },
  { id: Crate.plain, drawing: 'package', quality: 2, ...crate },
  { id: Crate.fine, drawing: 'toolbox', quality: 4, ...crate },
  { id: Crate.suit, drawing: 'briefcase', quality: 5, ...crate },
] satisfies Goods[]
