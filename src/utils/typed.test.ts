import { expect, test } from 'vitest'
import { codeOf, isPresentable } from './typed'

test.each([
  ['Ada', true],
  ['👩🏽‍🚀❤️‍🔥', true],
  ['می‌خواهم\nКороль', true],
  ['\u200d\u200d', false],
  ['A\u202eda', false],
  ['\u3164', false],
  ['\u2800', false],
  ['Ada\ufffc', false],
  ['A\u115fda', false],
  ['[color=#ff0000]', false],
])('%j can be shown to others: %s', (text, can) => {
  expect(isPresentable(text)).toBe(can)
})

test('a code is taken as it was meant', () => {
  expect(codeOf(' １００ 12\n')).toBe('10012')
})
