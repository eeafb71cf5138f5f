import { expect, test } from 'vitest'
import { words } from './words'

const places = (text: string): number => text.split('%s').length - 1

test('every text stands in both languages, with a place for each of its values', () => {
  const texts: Record<string, { ch: string; en: string; args?: string[] }> = words
  const faulty = Object.entries(texts).filter(
    ([, { ch, en, args = [] }]) => !ch || !en || places(ch) !== args.length || places(en) !== args.length,
  )
  expect(faulty).toEqual([])
})
