import { DropType, ItemId } from '../src/modules/item_datas/itemKinds'
import { item } from './rows'

// What most prizes and prices are made of.

export const Good = {
  scroll: 14,
  adTicket: 22,
  stone: 200000,
  shard: 300000,
  pith: 618001,
  gemTicket: 614001,
  runeTicket: 614002,
} as const
export const Chest = {
  wooden: 613001,
  silver: 613002,
  golden: 613003,
  magic: 613004,
  legend: 613005,
  diamond: 10311,
  choice: 613102,
  lucky: 613103,
} as const

export const gold = (count: number) => item(ItemId.gold, count)
export const diamonds = (count: number) => item(ItemId.diamond, count)
export const rainbows = (count: number) => item(ItemId.rainbow, count)
export const stones = (count: number) => item(Good.stone, count)
export const scrolls = (count: number) => item(Good.scroll, count)
export const medals = (dropNum: number) => ({ dropType: DropType.themeMedals, dropID: 0, dropNum })
export const coopCards = (count: number) => item(25, count)
