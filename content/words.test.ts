import { expect, test } from 'vitest'
import { allActivities } from './allEvents'
import { merged } from './merged'
import { words } from './words'

const places = (text: string): number => text.split('%s').length - 1

test('every text stands in both languages, with a place for each of its values', () => {
  const texts: Record<string, { ch: string; en: string; args?: string[] }> = words
  const faulty = Object.entries(texts).filter(
    ([, { ch, en, args = [] }]) => !ch || !en || places(ch) !== args.length || places(en) !== args.length,
  )
  expect(faulty).toEqual([])
})

test.each([
  ['nothing is sold', '_unsold', /top up|buy|purchase|pack|card|充值|购买|礼包|卡/i],
  ['nobody can be invited', '_uninvited', /invit|邀请/i],
])(
  'texts for hosts where %s stand beside the usual ones, and speak of no such thing',
  (_, ending, lacking) => {
    const faulty = Object.entries(words).filter(
      ([key, { ch, en }]) =>
        key.includes(ending) && (!(key.replace(ending, '') in words) || lacking.test(ch + en)),
    )
    expect(faulty).toEqual([])
  },
)

test('a key that stands in two files is refused, with both their names', () => {
  expect(() => merged({ a: { one: 1 }, b: { two: 2 }, c: { one: 3 } })).toThrow(
    '"one" stands both in a and in c',
  )
})

test('every event in the hub has a name', () => {
  const nameless = allActivities.filter(({ hub, clientType }) => hub && !(`event_${clientType}` in words))
  expect(nameless.map(({ id }) => id)).toEqual([])
})
