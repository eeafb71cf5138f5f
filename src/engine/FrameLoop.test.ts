/*
 * Checks the order of work within a frame, the time handed to animations and the thinning out of
 * frames at half rate. The first two tests drive the shared `frameLoop` through `TestTime`; the
 * last one makes its own loop and plays the browser's part, with a clock set by hand.
 */
import { expect, test } from 'vitest'
import { browser } from './browser'
import { clock } from './clock'
import { FrameLoop, frameLoop } from './FrameLoop'
import { TestTime } from './node/TestTime'
import { timer } from './Timer'
import { tweens } from './Tweens'

const time = new TestTime()

test('a frame runs timers, tweens, animations, its end, drawing', () => {
  const order: string[] = []
  const animation = { advance: () => order.push('animation') }
  // Everything is registered in the reverse of the expected order, so the result can only come
  // from `step`.
  frameLoop.draw = () => order.push('drawing')
  timer.atFrameEnd(order, () => order.push('end'))
  frameLoop.add(animation)
  tweens.to({}, {}, 0, 'linear', () => order.push('tween'))
  timer.once(0, order, () => order.push('timer'))
  time.pass(10)
  expect(order).toEqual(['timer', 'tween', 'animation', 'end', 'drawing'])
  frameLoop.remove(animation)
  frameLoop.draw = undefined
})

test('an animation moves by the time since it was added, and stops when another one removes it', () => {
  const moves: string[] = []
  const second = { advance: (ms: number) => void moves.push(`second ${ms}`) }
  const first = {
    advance(ms: number) {
      moves.push(`first ${ms}`)
      // True from the second frame on, when `first` makes the third entry. `second` then loses its
      // turn in that same round.
      if (moves.length > 2) frameLoop.remove(second)
    },
  }
  time.pass(5000, 5000)
  frameLoop.add(first)
  frameLoop.add(second)
  time.pass(30, 10)
  frameLoop.remove(first)
  time.pass(10)
  expect(moves).toEqual(['first 10', 'second 10', 'first 10', 'first 10'])
})

// Half rate skips frames that come less than about 29.3 ms after the last one taken. At 90 Hz
// frames lie 11.1 ms apart: 22.2 is too soon, 33.3 is taken, so every third one counts.
test.each([
  { hertz: 60, half: false, frames: 60 },
  { hertz: 60, half: true, frames: 30 },
  { hertz: 90, half: true, frames: 30 },
  { hertz: 120, half: true, frames: 30 },
])('a display of $hertz Hz, half rate $half: $frames frames a second', ({ hertz, half, frames }) => {
  let tick = (): void => {}
  browser.onAnimationFrame = fn => {
    tick = fn
  }
  let drawn = 0
  let now = 0
  clock.now = () => now
  const loop = new FrameLoop()
  loop.draw = () => drawn++
  loop.halfRate = half
  loop.start()
  for (let frame = 1; frame <= hertz; frame++) {
    now = (frame * 1000) / hertz
    tick()
  }
  expect(drawn).toBe(frames)
})
