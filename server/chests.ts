import type { Drop } from '@/modules/item_datas/itemKinds'
import { ItemBoxTableData, ItemTableData } from '@/staticdata/items'
import { give } from './bag'
import { did } from './deeds'
import { roll, summed } from './drops'
import type { Role } from './roles'
import { rowOf } from './tables'

/** Pays what so many chests of a kind hold, and gives it: the rarest last, as the show turns the cards. */
export function openChests(role: Role, id: number, count = 1): Drop[] {
  const { dropID } = rowOf(ItemBoxTableData, id)!
  const qualityOf = (drop: Drop): number => rowOf(ItemTableData, drop.dropID)?.quality ?? 0
  const prize = summed(Array.from({ length: count }, () => roll(dropID)).flat())
  prize.sort((a, b) => qualityOf(a) - qualityOf(b))
  give(role, prize)
  did(role, 'openedChest', { item: id, count })
  return prize
}
