/*
 * Checks the helpers for maps, 64-bit numbers, checksums, pools, chance, lists and texts, mostly
 * at their edges: missing keys, empty ranges, carries and split characters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { ClientTextTableData } from '@/staticdata/words'
import { rows } from '../../content/rows'
import { useTables } from '../../tools/tables/fixture'
import { ArrayUtils } from './ArrayUtils'
import { CRC } from './CRC'
import { HashMap } from './HashMap'
import { Int64 } from './Int64'
import { LogUtils } from './LogUtils'
import { ObjectPoolItemUtils } from './ObjectPoolItemUtils'
import { RandomUtils } from './RandomUtils'
import { StringUtils } from './StringUtils'

// `void` matters: Vitest takes a function returned from `beforeEach` as a cleanup and would call
// the mock.
beforeEach(() => void vi.spyOn(LogUtils, 'error').mockImplementation(() => {}))
afterEach(() => void vi.restoreAllMocks())

test('a map keeps the order of its keys through changes and removals', () => {
  const map = new HashMap()
  for (const key of ['a', 5, 'b', 'c']) map.putObj(key, key)
  map.putObj('a', 1)
  expect([map.getKey(0), map.getObj('a'), map.containsKey('5'), map.size]).toEqual(['a', 1, false, 4])
  // The argument is a key and not a position: with four entries, 5 takes out the key 5. An unknown
  // key changes nothing.
  map.removeAt(5)
  map.removeAt('nobody')
  expect([map.keys, map.values, map.getObj('c')]).toEqual([['a', 'b', 'c'], [1, 'b', 'c'], 'c'])
  // "c" moved forward when 5 went, so this fails if the map still remembers its old position.
  map.putObj('c', 2)
  expect(map.values).toEqual([1, 'b', 2])
})

test('64-bit ids are the same key when they are the same id, other objects only when they are one', () => {
  const map = new HashMap()
  map.putObj(new Int64(3, 12), 'one')
  // High and low parts 1 and 23 read "123" when joined without a separator, as do 12 and 3; the
  // two ids must still stay apart.
  map.putObj(new Int64(23, 1), 'other')
  map.putObj(new Int64(3, 12), 'one again')
  expect(map.values).toEqual(['one again', 'other'])
  expect(map.containsKey('12_3')).toBe(false)
  map.putObj({}, 1)
  expect(map.containsKey({})).toBe(false)
})

test('64-bit numbers', () => {
  const id = new Int64()
  id.add(2 ** 32)
  expect([id.low, id.high]).toEqual([0, 1])
  // A negative amount is refused: the value stays 2 ** 32 and one error is logged.
  id.add(-1)
  expect([id.toNumber(), vi.mocked(LogUtils.error).mock.calls.length]).toEqual([2 ** 32, 1])
  // Taking 5 from a low part of 0 has to borrow from the high part.
  id.sub(new Int64(5, 0))
  expect(id.toNumber()).toBe(2 ** 32 - 5)
  expect(Int64.NumberToInt64(2 ** 33 + 7)).toEqual(new Int64(7, 2))
  expect(Int64.NumberToInt64(2 ** 54)).toBeUndefined()
  expect(Int64.NumberToShowID(2e13 + 12345)).toBe(2012345)
  // A bigint, since this odd number is above 2 ** 53 and a plain number would round it. Its short
  // form is 1365 followed by 000457.
  const long = 13650000000000457n
  expect(Int64.NumberToShowID(new Int64(Number(long & 0xffffffffn), Number(long >> 32n)))).toBe(1365000457)
})

test('CRC-32, also piece by piece', () => {
  const bytes = new TextEncoder().encode('123456789')
  const crc = new CRC()
  crc.update(bytes, 0, 4)
  // The last argument is where the piece ends, not its length: the second piece is bytes 4 to 8.
  crc.update(bytes, 4, 9)
  expect(crc.getValue()).toBe(-873187034)
})

test('a pool clears what comes back and makes what is missing', () => {
  class Thing {
    cleared = 0
    resetToPool() {
      this.cleared++
    }
  }
  const pool = new ObjectPoolItemUtils(Thing)
  const thing = pool.getObj()
  pool.putObj(thing)
  // A null must not enter the pool, or a later `getObj` could hand it out.
  pool.putObj(null)
  expect([pool.getObj(), thing.cleared]).toEqual([thing, 1])
  expect(pool.getObj()).not.toBe(thing)
})

test('chance reaches both ends and nothing else', () => {
  const draws = [0, 0.5, 0.9999].map(random => {
    vi.spyOn(clock, 'random').mockReturnValue(random)
    return RandomUtils.randomMinMaxInt(3, 12)
  })
  // Ten values are possible: 0 % 10 and 5000 % 10 both give 3, and 9999 % 10 + 3 gives 12.
  expect(draws).toEqual([3, 3, 12])
  expect([RandomUtils.randomMinMaxInt(3, 3), RandomUtils.randomMinMaxInt(5, 3)]).toEqual([3, 0])
})

test('lists', () => {
  expect(ArrayUtils.compare([1, 2], [2, 3])).toEqual({ add: [3], del: [1] })
  expect(ArrayUtils.compare([], [])).toBeUndefined()
  expect(ArrayUtils.getMaxIndexInArr([-5, -2, -9, -2])).toBe(1)
  // With `true`, -1 is passed over and the 2 at index 2 wins.
  expect([ArrayUtils.getMinIndexArr([3, -1, 2], true), ArrayUtils.getMinIndexArr([0], true)]).toEqual([2, 0])
  expect(ArrayUtils.group([1, 2, 3], 2)).toEqual([[1, 2], [3]])
  const list = [1, 2, 2, 3]
  ArrayUtils.listenArrayLength(list, 2)
  ArrayUtils.concatNoSame(list, [3, 4, 4])
  // Shortening to 2 drops entries from the front and leaves 2 and 3; of 3, 4, 4 only one 4 is new.
  expect(list).toEqual([2, 3, 4])
  expect(ArrayUtils.vec2Arr(list, list)).toEqual([2, 3, 4])
  expect(ArrayUtils.shuffle([1, 2, 3, 4]).sort()).toEqual([1, 2, 3, 4])
})

test('values are put into a text as they are', () => {
  // A string replacement would expand "$&", and a second pass would fill the "%s" inside the
  // value; neither may happen.
  expect(StringUtils.formatAnd('%s beats %s', '%s $& [b]', 7)).toBe('%s $& [b] beats 7')
  expect(StringUtils.formatAnd('%s and %s', 1)).toBe('1 and %s')
  const draws = [0, 1, 11].map(count => StringUtils.formatAnd('%s: %s draw(s)', 'Axe(s)', count))
  expect(draws).toEqual(['Axe(s): 0 draws', 'Axe(s): 1 draw', 'Axe(s): 11 draws'])
  useTables(rows(ClientTextTableData, [{ name: 'full', content: 'Room for %s' }]))
  expect([StringUtils.format('full', [3]), StringUtils.format('none', [3])]).toEqual(['Room for 3', ''])
})

// In "abcdefgh" the sixth letter exceeds 5, and two more letters give way to the dots, leaving
// "abc...". When only the last character is too much, it goes without dots. The emoji takes two
// places in the string, so a cut between them must drop the first half too.
test.each([
  ['勇者勇者勇者勇者', 10, '勇者勇者...'],
  ['abcdef', 5, 'abcde'],
  ['abcdefgh', 5, 'abc...'],
  ['勇者', 4, '勇者'],
  ['勇者🐉勇者', 6, '勇者...'],
  ['abc🐉', 4, 'abc'],
])('%s cut to %d', (text, width, cut) => {
  expect(StringUtils.subStringByLength(text, width)).toBe(cut)
})
