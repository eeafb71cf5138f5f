import { expect, test } from 'vitest'
import { alikeTo, codeOf, isPresentable } from './typed'

test.each([
  ['Ada', true],
  ['👩🏽‍🚀❤️‍🔥', true],
  ['می‌خواهم\nКороль', true],
  ['\u200d\u200d', false],
  ['A\u202eda', false],
  ['\u3164', false],
  ['\u2800', false],
  ['A\u115fda', false],
  ['[color=#ff0000]', false],
])('%j can be shown to others: %s', (text, can) => {
  expect(isPresentable(text)).toBe(can)
})

test.each([
  ['ANNABEL', true],
  ['annabeI', true],
  ['\u0410nnabe1', true],
  ['Annabe\u04cf', true],
  ['\u00c4nnabel\u0332', true],
  ['Annabe\u2223', true],
  ['Annabel.', true],
  ['Anna\u02d9bel', true],
  ['Anna-bel', false],
  ['Annabei', false],
])('%j passes for Annabel: %s', (name, does) => {
  expect(alikeTo('Annabel')(name)).toBe(does)
})

test('a code is taken as it was meant', () => {
  expect(codeOf(' １００ 12\n')).toBe('10012')
})
