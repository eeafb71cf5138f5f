/*
 * Starts movements on plain objects through the shared `tweens`, lets test time pass, then
 * compares the values and calls that result. Where a test passes a second number to `time.pass`,
 * one long frame has to leap over starts or ends. The last two tests need no time: they check the
 * eases and the curve as plain functions.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { takeErrors } from '../../tests/errors'
import { Callback } from './Callback'
import { eases } from './ease'
import { TestTime } from './node/TestTime'
import { bezierPoints, tweens } from './Tweens'

const time = new TestTime()
let box: { x: number; y: number }
beforeEach(() => {
  // A new object each time: a movement that an earlier test left unfinished still holds the old
  // one.
  box = { x: 0, y: 0 }
})

test('reaches its end exactly, and only then calls', () => {
  const ends: number[] = []
  tweens.to(box, { x: 0.3 }, 70, 'backOut', new Callback(ends, ends.push, [7]))
  // Records 0.1 only because the end value is set before the callback runs.
  tweens.to(box, { y: 0.1 }, 70, 'linear', () => ends.push(box.y))
  time.pass(60)
  expect(ends).toEqual([])
  time.pass(20)
  expect(box).toEqual({ x: 0.3, y: 0.1 })
  expect(ends).toEqual([7, 0.1])
})

test('reads where it starts when its delay is over', () => {
  tweens.to(box, { x: 10 }, 100, 'linear', null, 100)
  box.x = 500
  time.pass(90)
  expect(box.x).toBe(500)
  box.x = 0
  // One frame, at 150: the start is read there as 0, and half of the 100 ms is over, so x is 5. A
  // start read at the call would give another value.
  time.pass(60, 60)
  expect(box.x).toBe(5)
})

test('a chain of delayed movements of one target follows its course, also over a frame that spans several', () => {
  const points = [10, 50, 20, 80]
  const seen: number[] = []
  for (const [index, x] of points.entries())
    tweens.to(box, { x }, 10, 'linear', () => seen.push(box.x), index * 10)
  // At 35 the first three are over and finish in the order they were added. The fourth starts from
  // the 20 just left and is half done: 20 + 60 * 0.5 = 50.
  time.pass(35, 35)
  expect(seen).toEqual([10, 50, 20])
  expect(box.x).toBe(50)
})

test('stops all movements of a target without calling, and leaves those of others', () => {
  const other = { x: 0 }
  const done = vi.fn()
  tweens.to(box, { x: 9 }, 10, 'linear', done)
  tweens.to(box, { y: 9 }, 10, 'linear', done, 50)
  tweens.to(other, { x: 9 }, 10)
  tweens.clearAll(box)
  time.pass(100)
  expect(box).toEqual({ x: 0, y: 0 })
  expect(done).not.toHaveBeenCalled()
  expect(other.x).toBe(9)
})

test('finishes at once when told to, and only once', () => {
  const done = vi.fn()
  const handle = tweens.to(box, { x: 9 }, 1000, 'linear', done, 1000)
  tweens.finish(handle)
  expect(box.x).toBe(9)
  // A second finish or a late frame would put 9 back.
  box.x = 1
  tweens.finish(handle)
  time.pass(3000, 500)
  expect(box.x).toBe(1)
  expect(done).toHaveBeenCalledOnce()
})

test('a movement started by the end of another begins with the next frame', () => {
  tweens.to(box, { x: 10 }, 20, 'linear', () => tweens.to(box, { x: 20 }, 20))
  time.pass(20)
  expect(box.x).toBe(10)
  time.pass(10)
  expect(box.x).toBe(15)
})

test('where there is nothing to move, the end comes all the same', () => {
  const done = vi.fn()
  // An empty object stands in for the target, so the time runs as usual.
  tweens.to(undefined, { x: 5 }, 100, 'linear', done)
  time.pass(80)
  expect(done).not.toHaveBeenCalled()
  time.pass(40)
  expect(done).toHaveBeenCalledOnce()
})

test('a target that fails ends its movement, and whoever waits is told', () => {
  const done = vi.fn()
  const gone = {
    get x(): number {
      throw new Error('destroyed')
    },
  }
  tweens.to(gone, { x: 5 }, 1000, 'linear', done)
  tweens.to(box, { x: 5 }, 20)
  time.pass(100)
  expect(done).toHaveBeenCalledOnce()
  expect(box.x).toBe(5)
  // The failing target is tried once in its frame and once more by `finish`, so at most two errors
  // come, not one for each frame.
  expect(takeErrors().length).toBeLessThan(3)
})

test.each(Object.entries(eases))('%s runs from 0 to 1 without a leap', (_, ease) => {
  expect(ease(0)).toBeCloseTo(0, 9)
  expect(ease(1)).toBeCloseTo(1, 9)
  for (let step = 0; step < 1000; step++)
    expect(Math.abs(ease((step + 1) / 1000) - ease(step / 1000))).toBeLessThan(0.05)
})

test('points of a curve include both its ends', () => {
  // The middle point has t = 0.5: x = 0.5 * 10 + 0.25 * 10 = 7.5, y = 0.25 * 10 = 2.5.
  const points = bezierPoints({ x: 0, y: 0 }, { x: 10, y: 0 }, { x: 10, y: 10 }, 3)
  expect(points.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [7.5, 2.5],
    [10, 10],
  ])
})
