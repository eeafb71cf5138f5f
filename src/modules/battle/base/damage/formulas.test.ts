/*
 * Checks the damage formulas against grids of expected values. Each grid varies two arguments, one
 * by row and one by column, and fixes the rest in a small wrapper where the formula takes more.
 * The floors and scales come from the real `DAMAGE` rules, so a change there alters the expected
 * values as well.
 */
import { expect, test } from 'vitest'
import {
  criticalAttackLoss,
  criticalFactor,
  criticalRate,
  damageChangeFactor,
  elementFactor,
  reductionFactor,
  shieldFactor,
} from './formulas'

// Both clients of a battle must reckon alike to the last digit, so nothing here is compared roughly.

type Grid = [
  name: string,
  formula: (row: number, column: number) => number,
  rows: number[],
  columns: number[],
  values: number[][],
]

// biome-ignore format: a grid a row
const grids: Grid[] = [
  ['critical rate by resistance', criticalRate, [0, 10, 120], [0, 10, 25],
    [[0, 0, 0], [10, 0, 0], [120, 110, 95]]],
  ['critical factor by resistance', criticalFactor, [100, 200, 350], [0, 50, 300],
    [[1, 1, 1], [2, 1.5, 1], [3.5, 3, 1]]],
  ['attack lost by critical damage and resistance', (a, b) => criticalAttackLoss(a, b, 0.5, 0), [100, 150, 300], [25, 100, 400],
    [[0, 0, 0], [0.125, 0.25, 0.25], [0.125, 0.5, 1]]],
  ['the same with a cap', (a, b) => criticalAttackLoss(a, b, 0.5, 40), [300], [25, 100, 400],
    [[0.125, 0.4, 0.4]]],
  ['reduction', (_, share) => reductionFactor(share), [0], [-0.5, 0, 0.25, 1, 1.5],
    [[1.5, 1, 0.75, 0, 0]]],
  ['element attack by resistance', (a, b) => elementFactor(a, 0, b), [0, 50, 200], [0, 50, 100, 400],
    [[1, 0.5, 0.25, 0.25], [1.5, 1, 0.5, 0.25], [3, 2.5, 2, 0.25]]],
  ['element attack by bonus', (a, b) => elementFactor(a, b, 50), [0, 100], [0, 50, 100],
    [[0.5, 0.5, 0.5], [1.5, 2, 2.5]]],
  ['shield break by reduction', (a, b) => shieldFactor(a, 50, b), [0, 50, 100], [0, 25, 100, 150],
    [[1, 0.75, 0, 0], [1.75, 1.3125, 0, 0], [2.5, 1.875, 0, 0]]],
  ['damage change by resistance', damageChangeFactor, [-2, 0, 0.5], [0, 25, 100, 150],
    [[0.1, 0.1, 0.1, 0.1], [1, 0.75, 0.1, 0.1], [1.5, 1.25, 0.5, 0.1]]],
]

test.each(grids)('%s', (_, formula, rows, columns, values) => {
  // Rebuilds the whole grid before comparing, so a failure shows every cell at once. `toEqual`
  // allows no tolerance for numbers. One cell by hand: an element attack of 50 against a
  // resistance of 100 gives 1 - 0.5, which is 0.5.
  expect(rows.map(row => columns.map(column => formula(row, column)))).toEqual(values)
})
