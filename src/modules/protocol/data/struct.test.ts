/*
 * Pins down the wire format of structures byte by byte, from the single values of `ByteArrayExt`
 * up to whole messages, and checks that malformed or oversized ones are refused. `Whole` has a
 * field of every kind, and `first` is what it looks like when nothing was sent. Declaring the two
 * structures also enters them under their numbers, which is how the pool finds 90002.
 */
import { expect, test } from 'vitest'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { ByteArrayExt } from './ByteArrayExt'
import { StructPool } from './StructPool'
import { flag, int, int64, list, map, maybe, one, real, struct, text, unused } from './struct'

const hex = (bytes: ArrayBuffer | Uint8Array): string => Buffer.from(bytes as Uint8Array).toString('hex')
const fromHex = (text: string): Uint8Array => new Uint8Array(Buffer.from(text, 'hex'))

function bytes(content = ''): ByteArrayExt {
  const array = new ByteArrayExt(fromHex(content))
  array.endian = 'bigEndian'
  return array
}

// Whole numbers carry their sign in the lowest bit (0, -1, 1 become 0, 1, 2) and go in groups of
// seven bits, lowest first, with the top bit set while more follow. So 63 becomes 126, one byte
// `7e`, and 64 becomes 128, two bytes `8001`.
test.each<[keyof ByteArrayExt, keyof ByteArrayExt, unknown, string]>([
  ['writeBoolean', 'readBoolean', true, '01'],
  ['writeBoolean', 'readBoolean', false, '00'],
  ['writeLongLong', 'readLongLong', new Int64(0, 1), '0000000000000001'],
  ['writeLongLong', 'readLongLong', new Int64(0x01020304, 5), '0102030400000005'],
  ['writeUTF', 'readUTF', '', '0000'],
  ['writeUTF', 'readUTF', '勇者', '0006e58b87e88085'],
  ['writeUTFCustom', 'readUTFCustom', '', '00000000'],
  ['writeUTFCustom', 'readUTFCustom', '勇者', '00000006e58b87e88085'],
  ['writeWhole', 'readWhole', 0, '00'],
  ['writeWhole', 'readWhole', -1, '01'],
  ['writeWhole', 'readWhole', 63, '7e'],
  ['writeWhole', 'readWhole', 64, '8001'],
  ['writeWhole', 'readWhole', 2 ** 31 - 1, 'feffffff0f'],
  ['writeWhole', 'readWhole', -(2 ** 31), 'ffffffff0f'],
  ['writeWhole', 'readWhole', 2 ** 31, '8080808010'],
  ['writeWhole', 'readWhole', 2 ** 52, '8080808080808010'],
  ['writeWhole', 'readWhole', -(2 ** 52), 'ffffffffffffff0f'],
])('%s, %s: %j', (write, read, value, content) => {
  const array = bytes() as any
  array[write](value)
  expect(hex(array.buffer)).toBe(content)
  expect((bytes(content) as any)[read]()).toEqual(value)
})

class Row extends struct(90001, () => ({ id: int(), isOpen: flag() })) {}

/**
 * Ten fields, so there are two bytes of sent bits: one for `level` to `row`, one for `kept` and
 * `extra`. `level` begins with 1, which makes 0 a value that has to be sent.
 */
class Whole extends struct(90002, () => ({
  level: int(1),
  rate: real(),
  name: text(),
  isNew: flag(),
  roleID: int64(),
  rows: list(Row),
  sums: map(int64, int),
  row: one(Row),
  kept: unused(),
  extra: maybe(Row),
})) {}

const first = {
  level: 1,
  rate: 0,
  name: '',
  isNew: false,
  roleID: new Int64(),
  rows: [],
  sums: new HashMap(),
  row: { id: 0, isOpen: false },
  kept: null,
  extra: null,
}

test('a structure is made with its first values, and shares none with another one', () => {
  const pool = StructPool.getInstance()
  const whole: Whole = pool.getObject(90002)
  whole.rows.push(new Row())
  whole.sums.putObj(new Int64(1), 1)
  whole.row.id = 5
  expect(pool.getObject(90002)).toEqual(first)
  expect(() => pool.getObject(-1)).toThrow('-1')
})

test('what has its first value takes no room, whether it is left out or given', () => {
  // Only `row` is sent, since even an empty record writes its own byte of bits: `80` is its bit,
  // `00` the record, and the last `00` stands for `kept` and `extra`.
  const sent = Whole.encode({ level: 1, name: '', row: {}, roleID: null as any })
  expect(hex(sent)).toBe('80' + '00' + '00')
  expect(Whole.decode(sent)).toEqual(first)
})

test('the bytes of a structure', () => {
  const sums = new HashMap<Int64, number>()
  sums.putObj(new Int64(7), -1)
  const whole = {
    ...first,
    level: 0,
    rate: 0.5,
    isNew: true,
    rows: [{ id: 3 }, { isOpen: true }],
    sums,
    extra: {},
  }
  const sent = Whole.encode(whole)
  // Eight fields, of which all but the name and the id are sent; then the two others.
  const rows = `04${'0106'}${'0201'}`
  // `eb` has bits 0, 1, 3, 5, 6 and 7 set. Two rows are counted as `04` because of the sign bit,
  // and `new Int64(7)` has its 7 in the high half.
  expect(hex(sent)).toBe(
    `eb${'00'}${'3f000000'}${'01'}${rows}${'02'}${'0000000700000000'}${'01'}${'00'}${'02'}${'00'}`,
  )
  const [one, two] = [
    { id: 3, isOpen: false },
    { id: 0, isOpen: true },
  ]
  expect(Whole.decode(sent)).toEqual({ ...whole, rows: [one, two], extra: { id: 0, isOpen: false } })
})

// The text of `04fe0f` claims 1023 bytes where none follow. The last number is 2 ** 52 + 1, just
// beyond the largest in the table above.
test.each([
  ['cut off', '80'],
  ['too long', '80000000'],
  ['more text than there is', '04fe0f'],
  ['a text of negative length', '0401'],
  ['more rows than there are bytes', '20feffffff0f'],
  ['a number without end', '01ffffffffffffffffffff0f'],
  ['a number that could not be sent on', '018280808080808010'],
])('refuses a message that is %s', (_, content) => {
  expect(() => Whole.decode(fromHex(content))).toThrow(RangeError)
  // The next one is read all the same.
  expect(Whole.decode(fromHex('800000'))).toEqual(first)
})

// An empty row takes one byte, so the byte count alone would let 20,001 of them pass; the limit on
// rows stops them. The limit itself is still allowed: 50 rows pass at 50 and fail at 49.
test('a small message cannot fill the memory', () => {
  const rows = Array.from({ length: 20_001 }, () => ({}))
  expect(() => Whole.decode(Whole.encode({ rows }))).toThrow('rows')
  const some = Whole.encode({ rows: rows.slice(0, 50) })
  expect(() => Whole.decode(some, 49)).toThrow('rows')
  expect(Whole.decode(some, 50).rows).toHaveLength(50)
})

// NaN differs from the first value 1, so it is not left out but reaches the writer, which throws.
test('a number that no message can carry is refused where it is sent', () => {
  expect(() => Whole.encode({ level: Number.NaN })).toThrow(RangeError)
})
