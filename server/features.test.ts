import { expect, test, vi } from 'vitest'
import { roleemail } from '@/modules/protocol/roleemail'
import { item } from '../content/rows'
import { takeErrors } from '../tests/errors'
import { answering } from './answering'
import { Dice } from './dice'
import { roll } from './drops'
import { features, tellFeatures } from './features'
import { kept } from './kept'
import { plugIn } from './messages'
import type { Role } from './roles'
import * as tables from './tables'
import { mapOf, merged } from './wire'

test.each([
  [
    'a misspelt answer',
    () => answering(roleemail, { __cs__p_role_raedmail() {} } as object),
    'answers no request',
  ],
  [
    'a second answer',
    () => plugIn('twin', { messages: answering(roleemail, { __cs__p_role_readmail: () => ({}) }) }),
    'second answer',
  ],
  ['a second keeper of a name', () => kept('mail', () => 0), 'Two features keep'],
  ['a second owner of a field', () => merged([{ a: { b: 1 } }, { a: { b: 2 } }]), 'field a.b'],
])('%s is refused', (_, fault, why) => {
  expect(fault).toThrow(why)
})

test('a feature that fails keeps no other one from hearing the news', () => {
  const welcomed = vi.fn()
  plugIn('broken', {
    welcome() {
      throw new Error('It is broken')
    },
  })
  plugIn('sound', { welcome: welcomed })
  const others = [...features].filter(([name]) => name !== 'broken' && name !== 'sound')
  for (const [name] of others) features.delete(name)
  tellFeatures('welcome', {} as Role)
  for (const [name, feature] of others) features.set(name, feature)
  expect(welcomed).toHaveBeenCalledOnce()
  expect(takeErrors()).toEqual([expect.stringContaining('It is broken')])
})

test('features share records and maps by field', () => {
  const whole = merged<any>([
    { list: [1], byType: mapOf([[1, { wins: 2 }]]) },
    {
      list: [2],
      byType: mapOf<number, object>([
        [1, { ads: 3 }],
        [2, { wins: 4 }],
      ]),
    },
  ])
  expect([whole.list, whole.byType.values]).toEqual([
    [1, 2],
    [{ wins: 2, ads: 3 }, { wins: 4 }],
  ])
})

test('a drop keeps its odds, its sure part, its ranges and its inner rows, and a seed repeats it', () => {
  vi.spyOn(tables, 'rulesOf').mockReturnValue([
    {
      id: 1,
      sure: [item(10)],
      pool: [{ weight: 3, gives: item(11, 2), upTo: 4 }, { weight: 1, gives: 2 }, { weight: 4 }],
    },
    { id: 2, exclusive: true, draws: 5, pool: [12, 13].map(id => ({ weight: 1, gives: item(id) })) },
  ])
  const rolled = (seed: number) => {
    const dice = new Dice(seed)
    return Array.from({ length: 4000 }, () => roll(1, dice)).flat()
  }
  const drops = rolled(7)
  const of = (id: number) => drops.filter(({ dropID }) => dropID === id).map(({ dropNum }) => dropNum)
  expect(of(10)).toHaveLength(4000)
  expect(of(11).length / 4000).toBeCloseTo(3 / 8, 1)
  expect(new Set(of(11))).toEqual(new Set([2, 3, 4]))
  expect([of(12).length / 4000, new Set(of(12)), of(13).length]).toEqual([
    expect.closeTo(1 / 8, 1),
    new Set([1]),
    of(12).length,
  ])
  expect(rolled(7)).toEqual(drops)
  expect(() => roll(3)).toThrow('no drop 3')
})
