import { afterAll, expect, test } from 'vitest'
import { OnlineTable } from '../../tools/battle/online/OnlineTable'

const table = await OnlineTable.open()
afterAll(() => table.close())

test.each([
  ['ladder', 2],
  ['ladder', 4],
  ['coop', 1],
  ['mythic', 9000],
] as const)(
  '%s %d, over lines that lag and break: both clients stay alike, agree on the end, and are paid once',
  (mode, seed) => {
    const { faults, troubles, comparisons } = table.play({ seed, mode })
    expect(faults).toEqual([])
    expect(Math.min(troubles, comparisons)).toBeGreaterThan(0)
  },
)
