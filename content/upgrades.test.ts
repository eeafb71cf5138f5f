import { expect, test } from 'vitest'
import {
  ItemEquipForgeStarTableData,
  ItemEquipLevelTableData,
  ItemHeroAttrLevelUpLevelTableData,
} from '@/staticdata/equipment'
import { ItemGemTableData, ItemLegendGemLevelTableData, ItemLegendGemStarTableData } from '@/staticdata/gems'
import { ItemHeroLevelTableData } from '@/staticdata/heroes'
import { rowsOf } from '../server/tables'

type Attributes = readonly { readonly type: number; readonly value: number }[]
type Step = readonly [of: unknown, attributes: Attributes]

const step = (of: unknown, ...attributes: Attributes[]): Step => [of, attributes.flat()]

/** What players raise, each thing's steps in order. */
const series: Record<string, readonly Step[]> = {
  heroes: rowsOf(ItemHeroLevelTableData).map(row => step(row.heroID, row.attr, row.allAttr)),
  relics: rowsOf(ItemHeroAttrLevelUpLevelTableData)
    // The next relic begins with what the one before it has come to.
    .filter(({ itemLevel, totalItemLevel }) => itemLevel || !totalItemLevel)
    .map(row => step(row.itemGroup, row.attr)),
  'gear levels': rowsOf(ItemEquipLevelTableData).map(row => step(row.equipID, row.attr)),
  'gear stars': rowsOf(ItemEquipForgeStarTableData).map(row => step(row.equipId, row.attr)),
  'gem levels': rowsOf(ItemLegendGemLevelTableData).map(row => step(row.gemId, row.attr)),
  'gem stars': rowsOf(ItemLegendGemStarTableData).map(row => step(row.gemId, [row.hurtValue], row.allAttr)),
  'rune stones': rowsOf(ItemGemTableData)
    .filter(({ rare }) => !rare)
    .map(row => step(`${row.slotType} ${row.type}`, row.allAttr)),
}

function isMore(next: Attributes, before: Attributes): boolean {
  // A shorter time between two attacks is more, too.
  const sum = (all: Attributes, type: number) =>
    all.reduce((sum, one) => sum + (one.type === type ? Math.abs(one.value) : 0), 0)
  const changes = [...next, ...before].map(({ type }) => sum(next, type) - sum(before, type))
  return Math.min(...changes) >= 0 && Math.max(...changes) > 0
}

test.each(Object.entries(series))('each step of %s makes heroes stronger', (_, steps) => {
  const idle = steps.filter(
    ([of, next], at) => at && steps[at - 1][0] === of && !isMore(next, steps[at - 1][1]),
  )
  expect(idle).toEqual([])
})
