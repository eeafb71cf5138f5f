import { expect, test } from 'vitest'
import { changeText, sharesOf } from './figures'

test.each([
  [1, 2, true, [33, 67]],
  [1, 2, false, [34, 66]],
  [0, 0, true, [0, 0]],
])('damage of %i and %i, at home: %s', (own, other, isHome, shares) => {
  expect(sharesOf(own, other, isHome)).toEqual(shares)
})

test.each([
  [15, true, '+15'],
  [0, true, '+0'],
  [0, false, '-0'],
  [-12, false, '-12'],
])('a change of %i trophies, won: %s', (change, isWin, text) => {
  expect(changeText(change, isWin)).toBe(text)
})
