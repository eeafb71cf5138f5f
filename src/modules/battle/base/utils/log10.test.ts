/*
 * Holds `log10` to exact results at powers of ten and close to `Math.log10` elsewhere.
 */
import { expect, test } from 'vitest'
import { log10 } from './log10'

test('powers of ten are exact, and all between agrees with the engine', () => {
  expect([1, 10, 100, 1e9].map(log10)).toEqual([0, 1, 2, 9])
  for (let value = 1.01; value < 1e12; value *= 1.7) expect(log10(value)).toBeCloseTo(Math.log10(value), 13)
})
