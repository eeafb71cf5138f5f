import { beforeAll, expect, test } from 'vitest'
import { MeControl } from '@/modules/me_data/MeControl'
import { RoleLevelTableData } from '@/staticdata/home'
import { RoleScoreTableData } from '@/staticdata/leagues'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { VOItemExpControl } from './vos/VOItemExpControl'
import { VOItemRoleScoreControl } from './vos/VOItemRoleScoreControl'

const { voRole } = MeControl.getInstance()
const levels = VOItemExpControl.getInstance()

beforeAll(() => {
  useTables(
    rows(
      RoleLevelTableData,
      [100, 200, 300].map((maxExp, below) => ({ id: below + 1, maxExp })),
    ),
    rows(RoleScoreTableData, [{ id: 0 }, { id: 100 }, { id: 250 }]),
  )
})

test('the levels follow the role without being read anew', () => {
  const ladder = () =>
    [...levels.map.values()].map(each => [each.startExp, each.currentExp, each.isCurrent, each.isMax])
  Object.assign(voRole, { level: 2, exp: 30 })
  expect(ladder()).toEqual([
    [0, 100, false, false],
    [100, 30, true, false],
    [300, 0, false, true],
  ])
  Object.assign(voRole, { level: 3, exp: 5 })
  expect(ladder()[2]).toEqual([300, 5, true, true])
})

test('levels and total experience are counted into each other', () => {
  expect([-1, 0, 99, 100, 599, 600, 9000].map(exp => levels.getLevelByExp(exp)?.level)).toEqual([
    undefined,
    1,
    1,
    2,
    3,
    3,
    3,
  ])
  expect([2, 4].map(level => levels.getTotalExpByLvAndExp(level, 7))).toEqual([107, 0])
  expect([1, 2, 3].map(level => levels.checkNextLevelExp(level)?.id)).toEqual([2, undefined, undefined])
})

test.each([
  [-1, { isFinish: false, isCurrent: false }, 0],
  [99, { showValue: 0, nextValue: 99, nextMax: 100 }, 1],
  [100, { showValue: 100, nextValue: 0, nextMax: 150, isTop: false }, 2],
  [900, { showValue: 250, nextValue: 0, nextMax: 0, isTop: true }, 3],
])('the step of %i trophies', (score, step, reached) => {
  voRole.score = score
  const ladder = VOItemRoleScoreControl.getInstance()
  expect(ladder.getNextRoleScore()).toMatchObject(step)
  expect(ladder.getAllRoleScoreData().filter(each => each.isFinish)).toHaveLength(reached)
  expect(ladder.getAllRoleScoreData().filter(each => each.isCurrent)).toHaveLength(Math.min(reached, 1))
})
