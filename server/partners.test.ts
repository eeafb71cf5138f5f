import { expect, test } from 'vitest'
import { carriedOf } from '@/modules/game_partner/carried'
import { ItemCompanionLevelUpTableData } from '@/staticdata/fashion'
import { partners } from '../content/partners'
import { rowsOf } from './tables'

test('who gains a better partner finds no less gold than before, whatever the levels of both', () => {
  const goldOf = (id: number): number[] =>
    rowsOf(ItemCompanionLevelUpTableData)
      .filter(({ companionId }) => companionId === id)
      .map(({ carryPrize }) => carryPrize[0]?.dropNum ?? 0)
  for (const { id: before } of partners)
    for (const { id: after } of partners) {
      const pair = partners.filter(({ id }) => id === before || id === after)
      const isReplaced = before !== after && carriedOf(pair, ({ quality }) => quality)?.id === after
      if (isReplaced) expect(Math.min(...goldOf(after))).toBeGreaterThanOrEqual(Math.max(...goldOf(before)))
    }
})
