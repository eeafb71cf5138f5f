import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ItemBoxSeasonTableData, ItemBoxTableData, ItemTableData } from '@/staticdata/items'
import { attribute } from './attributes'
import { countOf, give } from './bag'
import { did } from './deeds'
import { dice } from './dice'
import { roll, summed } from './drops'
import { isUnlocked } from './legends'
import type { Role } from './roles'
import { seasonOf } from './seasons'
import { rowOf, rowsOf } from './tables'

/**
 * Pays what so many chests of a kind hold, of heroes only those open to the role, and gives it: the rarest last, as the show
 * turns the cards.
 */
export function openChests(role: Role, id: number, count = 1): Drop[] {
  const dropID = dropOf(role, id)
  const isOpen = (thing: number) => isUnlocked(role, thing)
  const qualityOf = (drop: Drop): number => rowOf(ItemTableData, drop.dropID)?.quality ?? 0
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  const prize = summed(Array.from({ length: count }, () => roll(dropID, dice, isOpen, score)).flat())
  prize.sort((a, b) => qualityOf(a) - qualityOf(b))
  give(role, prize)
  did(role, 'openedChest', { item: id, count })
  return prize
}

/** A season may add something, for whoever owns what it asks for. */
function dropOf(role: Role, id: number): number {
  const box = rowOf(ItemBoxTableData, id)!
  const season = seasonOf(role).id
  const row = box.isSeasonDrop
    ? rowsOf(ItemBoxSeasonTableData).find(({ boxID, seasonID }) => boxID === id && seasonID === season)
    : undefined
  const isMet = row?.conditionDropItem.every(({ dropID, dropNum }) => countOf(role, dropID) >= dropNum)
  return (isMet ? row?.successDropID : row?.failedDropID) || box.dropID
}
