import { crc32 } from 'node:zlib'
import { expect, test } from 'vitest'
import { Frames } from './Frames'

const KEY = 0x89abcdef
const CONTENT = Buffer.from([1, 2, 3, 4, 5])

/** An end that has sent nothing yet. */
function end(key = KEY): Frames {
  let index = 0
  const frames = new Frames(() => ++index)
  frames.key = key
  return frames
}

const words = (...values: number[]): Buffer =>
  Buffer.concat(
    values.map(value => {
      const word = Buffer.alloc(4)
      word.writeUInt32BE(value)
      return word
    }),
  )

function taken(frames: Frames): string[] {
  const found: string[] = []
  for (let frame = frames.take(); frame; frame = frames.take())
    found.push(`${frame.id} ${Buffer.from(frame.body).toString('hex', 4)}`)
  return found
}

/** Random, but the same at each run. */
let state = 1
function random(below: number): number {
  state = (state * 48271) % 2147483647
  return state % below
}

test('a frame is length, number, check, message id, content and check', () => {
  const head = words(4 + CONTENT.length, 1)
  const body = Buffer.concat([words(1000001), CONTENT])
  const headCheck = crc32(Buffer.concat([words(KEY), head]))
  const check = crc32(Buffer.concat([words(KEY), head, body]))
  expect(Buffer.from(end().put(1000001, CONTENT))).toEqual(
    Buffer.concat([head, words(headCheck), body, words(check)]),
  )
})

test('messages are found wherever their bytes are cut', () => {
  const from = end()
  const all = Buffer.concat([from.put(1000001, CONTENT), from.put(2000027, new Uint8Array(0))])
  for (let cut = 0; cut <= all.length; cut++) {
    const to = end()
    to.add(all.subarray(0, cut))
    const before = taken(to)
    to.add(all.subarray(cut))
    expect([...before, ...taken(to)]).toEqual(['1000001 0102030405', '2000027 '])
  }
})

test('no flipped bits and no random bytes are ever taken for a message', () => {
  const good = Buffer.from(end().put(1000001, CONTENT))
  let damaged = 0
  for (let i = 0; i < 100_000; i++) {
    const bytes = Buffer.from(good)
    if (i % 2) for (let at = 0; at < bytes.length; at++) bytes[at] = random(256)
    else for (let flips = 1 + random(3); flips > 0; flips--) bytes[random(bytes.length)] ^= 1 << random(8)
    const to = end()
    to.add(bytes)
    try {
      // Bits that are flipped twice are as they were.
      if (!bytes.equals(good)) to.take()
      else damaged++
    } catch {
      damaged++
    }
  }
  expect(damaged).toBe(100_000)
})

test('what comes again or from another connection is noticed; a key changes between two messages', () => {
  const [from, to] = [end(0), end(0)]
  const first = from.put(1000001, CONTENT)
  to.add(first)
  to.add(first)
  expect(taken(to)).toHaveLength(1)
  // The other end goes on with the old key until it has heard of the new one.
  to.key = KEY
  to.add(from.put(1000002, CONTENT))
  from.key = KEY
  to.add(from.put(1000003, CONTENT))
  expect(taken(to)).toHaveLength(2)
  to.add(end(0).put(1000004, CONTENT))
  expect(() => taken(to)).toThrow('damaged')
})

test('what was sent behind a frame can be had again, unless it is too much', () => {
  const from = end()
  const sent = [1, 2, 3].map(id => from.put(id, CONTENT))
  expect(from.after(1)).toEqual(sent.slice(1))
  expect(from.after(Number.NaN)).toBeUndefined()
  from.put(4, new Uint8Array(1 << 20))
  expect(from.after(3)).toBeUndefined()
  expect(from.after(4)).toEqual([])
  for (let count = 0; count < 10_000; count++) from.put(5, new Uint8Array(0))
  expect(from.after(5)).toBeUndefined()
})
