import { expect, it } from 'vitest'
import { TextSprite } from './TextSprite'

it.each([
  ['grow', [60, 48], [60, 48]],
  ['height', [40, 72], [40, 72]],
  [undefined, [40, 10], [40, 72]],
  ['shrink', [40, 10], [36, 66]],
] as const)('with fit %s takes its size at once', (fit, box, measured) => {
  const sprite = new TextSprite({ size: 20, fit })
  sprite.size(40, 10)
  sprite.text = '一二三\n四'
  expect([sprite.width, sprite.height]).toEqual(box)
  expect([sprite.textWidth, sprite.textHeight]).toEqual(measured)
})

it('reads back numbers as they were written', () => {
  const sprite = new TextSprite()
  sprite.text = 0
  expect([sprite.text, sprite.textWidth > 0]).toEqual([0, true])
})

it('shows amounts with commas, and texts as they are', () => {
  const width = (text: string | number): number => {
    const sprite = new TextSprite()
    sprite.text = text
    return sprite.textWidth
  }
  expect(width(502_000)).toBe(width('502,000'))
  expect(width(502_000)).toBeGreaterThan(width('502000'))
})
