/*
 * Pins the exact output of `RandomSeed`, because two clients stay in step only while the same seed
 * gives the same draws and states.
 */
import { expect, it } from 'vitest'
import { RandomSeed } from './RandomSeed'

const times = <T>(count: number, draw: () => T): T[] => Array.from({ length: count }, draw)

// The fourth state is negative while its draw is positive: `getRandom` takes the absolute value
// only for the result, and the signed state feeds the next draw.
it('goes through the states that the other client goes through', () => {
  const generator = new RandomSeed(1)
  expect(times(5, () => [generator.getRandom().toFixed(7), generator.r])).toEqual([
    ['0.0186768', 40108049],
    ['0.0352937', 75792675],
    ['0.8396303', 1803092343],
    ['0.7536558', -1618463543],
    ['0.7631253', 1638799184],
  ])
})

// Seed 1 first draws 0.0186768, so 186 % 100 + 1 = 87. Seed 0 stays 0 under shifts and XOR, hence
// the row of ones.
it.each([
  [1, [87, 53, 97, 37, 32, 29, 42, 72, 93, 14]],
  [2, [74, 6, 8, 27, 17, 4, 27, 23, 24, 41]],
  [10000, [52, 38, 21, 4, 42, 9, 83, 91, 97, 93]],
  [0, [1, 1, 1, 1, 1, 1, 1, 1, 1, 1]],
])('draws percentages from seed %i', (seed, expected) => {
  const generator = new RandomSeed(seed)
  expect(times(10, () => generator.randomMinMaxInt(1, 100))).toEqual(expected)
})

// The index counts draws, so a client that skipped the draw for the range 3 to 3 would be one
// state behind afterwards.
it('uses up a draw for a range of one, and none for an empty one', () => {
  const generator = new RandomSeed(1)
  expect([generator.randomMinMaxInt(5, 4), generator.getIndex()]).toEqual([-1, 0])
  expect([generator.randomMinMaxInt(3, 3), generator.getIndex()]).toEqual([3, 1])
})
