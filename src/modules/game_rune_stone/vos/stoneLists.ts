import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemRune } from '@/modules/item_datas/VOItemRune'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { qualityOf } from '@/modules/utils/items'
import type { ItemGemTableData } from '@/staticdata/gems'
import { sumOf } from '@/utils/sumOf'
import { StoneLabel, TOP_QUALITY } from '../inlay'
import { VORuneStoneControl } from './VORuneStoneControl'

// What the pages list of the bag's stones.

/** `inBattleArray` of a stone. */
const Inlaid = { nowhere: 0, here: 1, elsewhere: 2 } as const

/** So many of a held stone. */
export interface Stones {
  readonly item: VOItemRune
  readonly row: ItemGemTableData
  readonly count: number
}

const store = VORuneStoneControl.getInstance
const heaviestFirst = (a: Stones, b: Stones): number =>
  b.item.m_sortWeight - a.item.m_sortWeight || a.row.id - b.row.id

/** All held stones, as they stand to one array. */
export function heldStones(arrayID: number): Stones[] {
  return VOItemControl.getInstance()
    .getItemsByType(ItemType.runeStone)
    .flatMap(item => {
      if (!(item instanceof VOItemRune) || !item.runeData) return []
      const arrays = store().arraysWith(item.id)
      item.inBattleArray = arrays.includes(arrayID)
        ? Inlaid.here
        : arrays.length
          ? Inlaid.elsewhere
          : Inlaid.nowhere
      item.updateSortRuneWeight()
      return { item, row: item.runeData, count: item.count }
    })
    .sort(heaviestFirst)
}

/** The bag's list beside an array, without the copies that lie in it. 0 stands for all parts or schools. */
export function getRunesByCondition(arrayID: number, part = 0, school = 0): Stones[] {
  const schools = RuneStoneTableDataUtils.getRuneStoneData(StoneLabel.school, school)?.suitType
  return heldStones(arrayID)
    .map(stones => ({ ...stones, count: stones.count - Number(stones.item.inBattleArray === Inlaid.here) }))
    .filter(
      ({ row, count }) =>
        count && (!part || row.slotType === part) && (schools?.includes(row.suitType) ?? true),
    )
}

/**
 * The stones that make whole composites. `keepsBest` leaves out one copy of the best of each type: they can lie side by
 * side.
 */
export function checkCanCompound(arrayID: number, keepsBest: boolean): Stones[] {
  const usable = heldStones(arrayID).filter(
    ({ item }) => !item.serverData.lock && item.baseData.quality < TOP_QUALITY,
  )
  const isBest = ({ row }: Stones): boolean =>
    !usable.some(
      ({ row: other }) =>
        other.slotType === row.slotType && other.type === row.type && qualityOf(other.id) > qualityOf(row.id),
    )
  const spare = usable.map(stones => {
    const isKept = stones.item.inBattleArray !== Inlaid.nowhere || (keepsBest && isBest(stones))
    return { ...stones, count: stones.count - Number(isKept) }
  })
  return [...new Set(spare.map(({ item }) => item.runeCompTab))]
    .flatMap(recipe => {
      const group = spare.filter(({ item }) => item.runeCompTab === recipe)
      return recipe ? getSameTypeAndPartRune(group, recipe.itemNum) : []
    })
    .sort(heaviestFirst)
}

/** Where some are left over, those are the rare ones. */
function getSameTypeAndPartRune(group: readonly Stones[], perComposite: number): Stones[] {
  const all = sumOf(group, ({ count }) => count)
  let wanted = all - (all % perComposite)
  return group
    .toSorted((a, b) => a.row.rare - b.row.rare)
    .flatMap(stones => {
      const count = Math.min(wanted, stones.count)
      wanted -= count
      return count ? { ...stones, count } : []
    })
}

/** How many of the array's stones count towards a stone's condition, and how many it wants; nothing without one. */
export function getRunePvpCondAttr(stone: ItemGemTableData, arrayID: number): [number, number] | undefined {
  const pairs = RuneStoneTableDataUtils.getCondTabCondition(stone.pvpCondAttrID[0])
  if (!pairs.length) return undefined
  const schools = pairs.filter((_, at) => at % 2 === 0)
  const met = store()
    .stonesOf(arrayID)
    .filter(({ suitType }) => suitType && schools.includes(suitType))
  return [met.length, pairs.reduce((sum, count, at) => sum + (at % 2) * count, 0)]
}

/** For each word that an array has: the sum of its stones, and those that do something else. */
export function getBattleArrayAllAttr(arrayID: number) {
  const inlaid = store().stonesOf(arrayID)
  return RuneStoneTableDataUtils.getRuneStoneType(StoneLabel.word).flatMap(csvTypeData => {
    const stones = inlaid.filter(({ wordType }) => wordType === csvTypeData.typeId)
    const value = sumOf(stones, ({ attrValue }) => attrValue)
    return stones.length
      ? { csvTypeData, value, specialVec: stones.filter(({ attrValue }) => !attrValue) }
      : []
  })
}
