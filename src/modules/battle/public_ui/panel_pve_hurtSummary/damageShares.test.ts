import { expect, test } from 'vitest'
import { grown, partsOf, sharesOf } from './damageShares'

const heroes = (damages: number[]) => damages.map((damage, at) => ({ heroID: at + 1, damage }))

test.each([
  { damages: [0, 300, 300, 0, 300], percents: [34, 33, 33, 0, 0], order: [2, 3, 5, 1, 4] },
  { damages: [29, 71], percents: [71, 29], order: [2, 1] },
  { damages: [1, 9e12], percents: [100, 0], order: [2, 1] },
  { damages: [0, 0], percents: [0, 0], order: [1, 2] },
  { damages: [], percents: [], order: [] },
  { damages: [1, 1, 1], part: 70, percents: [24, 23, 23], order: [1, 2, 3] },
  { damages: [0, 0], part: 70, percents: [70, 0], order: [1, 2] },
  { damages: [5, 1], part: 0, percents: [0, 0], order: [1, 2] },
])('the damages $damages share $part as $percents', ({ damages, part, percents, order }) => {
  const shares = sharesOf(heroes(damages), part, part !== undefined)
  expect(shares.map(share => share.percent)).toEqual(percents)
  expect(shares.map(share => share.heroID)).toEqual(order)
})

test.each([
  { own: 5, other: 5, side: 1, parts: [70, 30] },
  { own: 5, other: 5, side: 2, parts: [30, 70] },
  { own: 5, other: 0, side: 1, parts: [70, 0] },
  { own: 0, other: 5, side: 2, parts: [0, 70] },
])('partners with $own and $other, seen from side $side, have $parts', ({ own, other, side, parts }) => {
  expect(partsOf(own, other, 70, side)).toEqual(parts)
})

test.each([
  [90, 15],
  [80, 20],
  [50, 17],
  [30, 15],
  [18, 18],
])('a bar reaches %i in %i steps, and no more', (target, steps) => {
  const values = [0]
  while (values.at(-1)! < target) values.push(grown(values.at(-1)!, target))
  expect([values.length - 1, values.at(-1)]).toEqual([steps, target])
})
