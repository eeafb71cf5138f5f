import { CHAOS_STONE } from '../src/modules/herocultivatemain/itemheroequip/equipRules'
import { DropType, ItemId } from '../src/modules/item_datas/itemKinds'
import { chests, RandomChest } from './chests'
import { item } from './rows'

// What most prizes and prices are made of.

export const Good = {
  scroll: 14,
  mask: 18,
  adTicket: ItemId.adTicket,
  coopCard: 25,
  stone: 200000,
  chaosStone: CHAOS_STONE,
  pith: 618001,
  // Their draws open late: no gift for everybody.
  gemTicket: 614001,
  runeTicket: 614002,
} as const
export const Chest = {
  wooden: chests.wooden.id,
  silver: chests.silver.id,
  golden: chests.golden.id,
  magic: chests.magic.id,
  legend: chests.legend.id,
  diamond: chests.diamond.id,
  choice: RandomChest.epicChoice,
  lucky: RandomChest.luckyBag,
} as const

export const gold = (count: number) => item(ItemId.gold, count)
export const diamonds = (count: number) => item(ItemId.diamond, count)
export const rainbows = (count: number) => item(ItemId.rainbow, count)
export const stones = (count: number) => item(Good.stone, count)
export const scrolls = (count: number) => item(Good.scroll, count)
export const chest = (name: keyof typeof chests) => item(chests[name].id)
export const medals = (dropNum: number) => ({ dropType: DropType.themeMedals, dropID: 0, dropNum })
export const coopCards = (count: number) => item(Good.coopCard, count)
