import { expect, test } from 'vitest'
import { alikeTo } from './lookAlikes'

test.each([
  ['ANNABEL', true],
  ['annabeI', true],
  ['\u0410nnabe1', true],
  ['Annabe\u04cf', true],
  ['\u00c4nnabel\u0332', true],
  ['Annabe\u2223', true],
  ['Annabel.', true],
  ['Anna\u02d9bel', true],
  ['Annabei', true],
  ['Annabel\u20c1', true],
  ['Annabel\u1cd0', true],
  ['An\u0485na\u064bbel\u0483', true],
  ['Annabel\u{323b0}', true],
  ['Anna-bel', false],
  ['Annabel💎', false],
  ['Annabel★', false],
])('%j passes for Annabel: %s', (name, does) => {
  expect(alikeTo('Annabel')(name)).toBe(does)
})

test('kana pass for the Han letters that they look like, and differ from each other', () => {
  expect([alikeTo('大力士')('大カ士'), alikeTo('カタ')('カハ'), alikeTo('かき')('がき')]).toEqual([
    true,
    false,
    false,
  ])
})

test('a dash is as good as another, and r and n are an m', () => {
  expect(alikeTo('Ann-Marie')('Ann\u2011Marie')).toBe(true)
  expect(alikeTo('Kim')('Kirn')).toBe(true)
})
