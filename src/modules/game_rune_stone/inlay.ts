import type { Drop } from '@/modules/item_datas/itemKinds'
import type { ItemGemTableData } from '@/staticdata/gems'
import type { PVECondAttrTableData } from '@/staticdata/towers'
import { sumOf } from '@/utils/sumOf'

// The rules of rune stones that the pages and the server both count with.

/** `type` of the table of labels. */
export const StoneLabel = { part: 0, school: 1, source: 2, word: 3 } as const
/** Stones of this quality can't be compounded. */
export const TOP_QUALITY = 6
export const LEAST_REMADE_QUALITY = 3
export const RuneGood = { dust: 79, essence: 80 } as const

/** From this quality on a remake takes essence too. */
const ESSENCE_FROM = 5

export function remakeCost(quality: number): Drop[] {
  const costs = [
    [RuneGood.dust, 10 * 2 ** (quality - LEAST_REMADE_QUALITY)],
    [RuneGood.essence, quality - ESSENCE_FROM + 1],
  ]
  return costs.filter(([, count]) => count > 0).map(([dropID, dropNum]) => ({ dropType: 1, dropID, dropNum }))
}

/** A condition lists schools, and how many stones of each it wants, in turn. */
export const isMet = (condition: readonly number[], inlaid: readonly ItemGemTableData[]): boolean =>
  condition.every(
    (school, at) =>
      at % 2 || inlaid.filter(({ suitType }) => suitType === school).length >= condition[at + 1],
  )

/** The rows that give an array its attributes: its stones, and those of their conditions that are met. */
export function workingRows(
  inlaid: readonly ItemGemTableData[],
  conditions: readonly PVECondAttrTableData[],
): (ItemGemTableData | PVECondAttrTableData)[] {
  const named = inlaid.flatMap(({ pvpCondAttrID }) => conditions.filter(({ id }) => id === pvpCondAttrID[0]))
  return [...inlaid, ...named.filter(({ condition }) => isMet(condition, inlaid))]
}

export const fightValueOfStones = (inlaid: readonly ItemGemTableData[]): number =>
  sumOf(inlaid, ({ baseFightValue }) => baseFightValue)
