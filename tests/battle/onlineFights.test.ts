import { afterAll, expect, test } from 'vitest'
import { OnlineTable } from '../../tools/battle/online/OnlineTable'

const table = await OnlineTable.open()
afterAll(() => table.close())

test.each([1, 4])(
  'fight %d, over lines that lag and break: both clients stay alike, name one winner, and are paid once',
  seed => {
    const { faults, troubles, comparisons } = table.play(seed)
    expect(faults).toEqual([])
    expect(Math.min(troubles, comparisons)).toBeGreaterThan(0)
  },
)
