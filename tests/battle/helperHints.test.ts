/*
 * Checks the choice of the battle helper by itself, and then when its advice is taken off the
 * screen. The table of cases gives chooseHint a board, an amount of energy and small hand-made
 * tables, and reads the returned state and the fields it writes to the record. The last test runs
 * HelperControl in a battle and counts its calls to the hud.
 */
import { expect, test, vi } from 'vitest'
import { chooseHint } from '@/modules/battle/base/helper/chooseHint'
import { HelperControl } from '@/modules/battle/base/helper/HelperControl'
import { HelperState, VOHelper } from '@/modules/battle/base/helper/VOHelper'
import { hud } from '@/modules/battle/base/seams/hud'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { HelperConfigTableData } from '@/staticdata/towers'
import { rows } from '../../content/rows'
import { useTables } from '../../tools/tables/fixture'
import { player, startBattle } from './fixture'

const { idle, build, mix, levelUp } = HelperState

// Pieces are written as ten times the hero, and the merge level. Heroes 1 and 2 attack, 3 supports.
test.each<[string, number[], number, number, Partial<VOHelper>]>([
  ['an empty board has no row', [], 500, idle, {}],
  ['a summon that can be paid', [11], 30, build, {}],
  ['none that cannot', [11], 29, idle, {}],
  ['the lowest twins', [12, 12, 21, 21], 0, mix, { mixHeroID: 2, mixLevel: 1 }],
  ['supporters before attackers', [11, 11, 32, 32], 0, mix, { mixHeroID: 3, mixLevel: 2 }],
  ['never twins of the highest level', [37, 37], 0, idle, {}],
  ['of equal sums the first hero', [23, 22, 14, 11], 100, levelUp, { levelUpHeroID: 2 }],
  ['saving up for a level comes before merging and summoning', [13, 13], 99, idle, {}],
])('the helper suggests: %s', (_, board, sp, state, choice) => {
  const twins = (jobID: number) => ({ jobID, heroTatol: 2, mixLimit: 7 })
  useTables(
    rows(
      ItemHeroTableData,
      [1, 1, 4].map((job, at) => ({ id: at + 1, helperLevelUpType: job, helperMixType: job })),
    ),
    rows(HelperConfigTableData, [
      {
        id: 1,
        heroNum: 1,
        levelUpCondition: [{ jobID: 1, mixLevelTatol: 5, levelUpLimit: 1 }],
        mixConditionAssist: twins(4),
        mixConditionAttack: twins(1),
        summonCondition: true,
      },
    ]),
  )
  const record = new VOHelper()
  // Piece 32 becomes hero 3 at level 2. In [23, 22, 14, 11] hero 2 has 3 + 2 = 5 and hero 1 has 4
  // + 1 = 5, so both reach mixLevelTatol, and the hero met first on the board wins.
  const pieces = board.map(piece => ({ heroId: Math.floor(piece / 10), level: piece % 10 }))
  expect(
    chooseHint(record, { pieces, sp, summonPrice: 30, heroOf: () => ({ level: 1, sp_cost: 100 }) }),
  ).toBe(state)
  // Only the fields named in the case are compared; {} asks nothing of the record.
  expect(record).toMatchObject(choice)
})

test('advice goes when something else takes the energy for it', () => {
  startBattle()
  const helper = HelperControl.getInstance()
  const shown = vi.spyOn(hud, 'setHelper')
  const hidden = vi.spyOn(hud, 'hideHelper')
  helper.addHelper(true)
  helper.refresh(6000)
  // Forgets hides from before the advice came, so the count below starts at zero.
  hidden.mockClear()
  helper.refresh(1000)
  expect([shown, hidden].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  // The advice shown so far needs energy, and with none left the next short refresh must hide it.
  player(1).sp = 0
  helper.refresh(100)
  expect(hidden).toHaveBeenCalledOnce()
  helper.destroy()
})
