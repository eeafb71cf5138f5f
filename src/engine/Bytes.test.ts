/*
 * Pins down the byte layout that `Bytes` writes and reads back, its text format, its growth and
 * clearing and the errors at its end, then checks the inflate helpers against data packed by
 * fflate. One position serves both directions, so a round trip sets `pos` back to 0 before it
 * reads. Content is compared as hex of a copy that ends at the written length.
 */
import { deflateSync, zlibSync } from 'fflate'
import { expect, test } from 'vitest'
import { Bytes } from './Bytes'
import { inflateRaw, inflateZlib } from './inflate'

const hex = (bytes: Bytes): string => Buffer.from(bytes.buffer).toString('hex')

test.each([
  ['UnsignedByte', 254, 'fe', 'fe'],
  ['Short', -2, 'fffe', 'feff'],
  ['UnsignedShort', 0x1234, '1234', '3412'],
  ['Int', -2, 'fffffffe', 'feffffff'],
  ['UnsignedInt', 0xfedcba98, 'fedcba98', '98badcfe'],
  ['Float', 0.5, '3f000000', '0000003f'],
  ['Double', -2, 'c000000000000000', '00000000000000c0'],
] as const)('%s %d is %s big-endian and %s little-endian', (kind, value, big, little) => {
  for (const [endian, expected] of [
    ['bigEndian', big],
    ['littleEndian', little],
  ] as const) {
    const bytes = new Bytes()
    bytes.endian = endian
    bytes[`write${kind}`](value)
    expect(hex(bytes)).toBe(expected)
    bytes.pos = 0
    expect(bytes[`read${kind}`]()).toBe(value)
    expect(bytes.bytesAvailable).toBe(0)
  }
})

test('a byte has a sign unless it is read without one', () => {
  const bytes = new Bytes(new Uint8Array([254, 254]))
  expect([bytes.readByte(), bytes.readUnsignedByte()]).toEqual([-2, 254])
})

test('texts are counted in bytes, and one too long for its count is refused', () => {
  const bytes = new Bytes()
  bytes.endian = 'bigEndian'
  bytes.writeUTF('塔防')
  // Without a count: ef bb bf and c3 a9, the 5 bytes asked for below. The 0006 before them counts
  // two characters of three bytes each.
  bytes.writeUTFBytes('\ufeffé')
  expect(hex(bytes)).toBe('0006e5a194e998b2efbbbfc3a9')
  bytes.pos = 0
  expect(bytes.readUTF()).toBe('塔防')
  expect(bytes.readUTFBytes(5)).toBe('\ufeffé')
  // 65536 bytes are one more than 16 bits can count. The check comes before the first write, so
  // the length stays 2 + 6 + 5 = 13.
  expect(() => bytes.writeUTF('x'.repeat(0x10000))).toThrow(RangeError)
  expect(bytes.length).toBe(13)
})

test('keeps its content while it grows, and shows nothing of what it held before it was cleared', () => {
  const bytes = new Bytes()
  for (let value = 0; value < 1000; value++) bytes.writeInt(value)
  bytes.pos = 4 * 700
  expect(bytes.readInt()).toBe(700)
  bytes.clear()
  expect(bytes.length).toBe(0)
  // Writing beyond the end fills the gap with zeros: from the end at 0 to position 3.
  bytes.pos = 3
  bytes.writeUnsignedByte(1)
  expect(hex(bytes)).toBe('00000001')
})

test('reading past the end throws, also where a larger buffer lies behind', () => {
  const bytes = new Bytes()
  bytes.writeShort(1)
  bytes.pos = 0
  // The buffer behind the two bytes already has 64, so the limit must be the written length.
  expect(() => bytes.readInt()).toThrow(RangeError)
  expect(() => new Bytes(new Uint8Array([9, 0, 65])).readUTF()).toThrow(RangeError)
})

test('takes in other bytes, whole or in part', () => {
  // Starts one byte into its buffer: a view that ignored this offset would read 0, not 1.
  const part = new Uint8Array([0, 1, 2, 3, 4]).subarray(1)
  const other = new Bytes(part)
  expect(other.readByte()).toBe(1)
  const bytes = new Bytes()
  // The whole content goes over, though one byte of it has been read.
  bytes.writeBuffer(other)
  bytes.writeBuffer(part, 1, 2)
  bytes.writeBuffer(part.slice().buffer, 3)
  expect(hex(bytes)).toBe('01020304020304')
})

test('unpacks both kinds of deflate, and damaged data throws', () => {
  const text = new TextEncoder().encode('tower '.repeat(1000))
  expect(inflateRaw(deflateSync(text))).toEqual(text)
  expect(inflateZlib(zlibSync(text).slice().buffer)).toEqual(text)
  // Raw deflate lacks the header that zlib data begins with.
  expect(() => inflateZlib(deflateSync(text))).toThrow()
  expect(() => inflateRaw(deflateSync(text).subarray(0, 10))).toThrow()
})
