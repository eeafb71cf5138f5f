import { beforeAll, expect, test, vi } from 'vitest'
import { HintControl } from '@/modules/hint/HintControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionOpenConditionTableData, FunctionOpenTableData } from '@/staticdata/home'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { NewOpenFunctionControl } from './NewOpenFunctionControl'
import { FunctionState } from './VOBuild'

const { hidden, locked, open } = FunctionState
const functions = NewOpenFunctionControl.getInstance()
const become = (role: object) =>
  Object.assign(MeControl.getInstance().voRole, { level: 1, score: 0, maxScore: 0 }, role)

beforeAll(() => {
  useTables(
    rows(FunctionOpenConditionTableData, [
      { id: 1, levelMin: 10, levelMax: 20 },
      { id: 2, maxScore: 1000 },
      { id: 3, levelMin: 5, scoreMin: 500, scoreMax: 800 },
    ]),
    rows(FunctionOpenTableData, [
      ...[1, 2, 3].map(id => ({ id, condition: id })),
      { id: 4, showCondition: 2, noOpenTip: 'function_open_coming' },
      { id: 5 },
    ]),
  )
})

test.each([
  [1, { level: 9 }, locked],
  [1, { level: 10 }, open],
  [1, { level: 20, score: -1 }, open],
  [1, { level: 21 }, locked],
  [2, { maxScore: 999, score: 999 }, locked],
  [2, { maxScore: 1000, score: 300, level: 200 }, open],
  [3, { level: 4, score: 500 }, locked],
  [3, { level: 5, score: 499, maxScore: 700 }, locked],
  [3, { level: 5, score: 500 }, open],
  [3, { level: 5, score: 800 }, open],
  [3, { level: 5, score: 801 }, locked],
  [4, {}, hidden],
  [4, { maxScore: 1000 }, open],
  [5, {}, open],
  [99, {}, open],
])('function %i for %o', (id, role, state) => {
  become(role)
  expect(functions.getFunctionState(id)).toBe(state)
})

test('what is not open says why, and what has no row is open and silent', () => {
  const hint = vi.spyOn(HintControl.getInstance(), 'hint').mockImplementation(() => {})
  become({})
  expect([4, 5, 99].map(id => functions.checkIsOpenAndShowMsg(id))).toEqual([false, true, true])
  become({ score: 300, maxScore: 900 })
  functions.checkIsOpenAndShowMsg(2)
  expect(hint.mock.calls).toEqual([
    ['function_open_coming', undefined],
    ['random_arena_not_enough_cup', undefined, 700],
  ])
  expect(functions.getVOBuild(99)).toBeUndefined()
  expect([2, 4, 99].map(id => functions.getConfigTable(id)?.maxScore)).toEqual([1000, undefined, undefined])
})
