import { afterAll, expect, test } from 'vitest'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { OnlineTable } from '../../tools/battle/online/OnlineTable'

const table = await OnlineTable.open()
afterAll(() => table.close())

test.each([
  ['ladder', 1],
  ['ladder', 4],
  ['cooperation', 1],
] as const)(
  '%s %d, over lines that lag and break: both clients stay alike, agree on the end, and are paid once',
  (kind, seed) => {
    const { faults, troubles, comparisons } = table.play(seed, FightType[kind])
    expect(faults).toEqual([])
    expect(Math.min(troubles, comparisons)).toBeGreaterThan(0)
  },
)
