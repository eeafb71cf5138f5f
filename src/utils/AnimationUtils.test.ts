import { afterEach, expect, test, vi } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { AnimationUtils } from './AnimationUtils'

const curve = [
  { x: 0, y: 0 },
  { x: 50, y: -100 },
  { x: 100, y: 0 },
]

afterEach(() => {
  AnimationUtils.bezierEnable = false
})

test('an object flies along a curve and arrives in time', () => {
  AnimationUtils.bezierEnable = true
  const time = new TestTime()
  const prize = { x: 9, y: 9 }
  const done = vi.fn()
  AnimationUtils.animBezierLine(prize, curve, 500, done)
  time.pass(250)
  expect(prize.x).toBeCloseTo(50, -1)
  expect(prize.y).toBeCloseTo(-50, 0)
  expect(done).not.toHaveBeenCalled()
  time.pass(260)
  expect(prize).toEqual({ x: 100, y: 0 })
  expect(done).toHaveBeenCalledOnce()
})

test('switched off, it only stands at the beginning of its way', () => {
  const time = new TestTime()
  const prize = { x: 9, y: 9 }
  const done = vi.fn()
  AnimationUtils.animBezierLine(prize, curve.slice(1), 500, done)
  AnimationUtils.animBezierLine(prize, curve, 500, done, 101)
  expect(prize).toEqual({ x: 9, y: 9 })
  AnimationUtils.animBezierLine(prize, curve, 500, done, 5, 8, 11)
  expect(prize).toEqual({ x: 50, y: -50 })
  time.pass(1000)
  expect(prize).toEqual({ x: 50, y: -50 })
  expect(done).not.toHaveBeenCalled()
})
