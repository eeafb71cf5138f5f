import { beforeEach, describe, expect, test } from 'vitest'
import { takeErrors } from '../../tests/errors'
import { TestTime } from './node/TestTime'
import { timer } from './Timer'

const time = new TestTime()
const caller = {}
let heard: string[]
const say = (word: string): void => void heard.push(word)

beforeEach(() => {
  timer.clearAll(caller)
  heard = []
})

describe('a pair of caller and function', () => {
  test('has one timer, whatever kind the earlier one was', () => {
    timer.loop(50, caller, say, ['old'])
    timer.once(100, caller, say, ['new'])
    time.pass(90)
    expect(heard).toEqual([])
    time.pass(500)
    expect(heard).toEqual(['new'])
  })

  test('is told apart by each of the two', () => {
    const other = {}
    timer.once(10, caller, say, ['mine'])
    timer.once(10, other, say, ['its'])
    timer.once(10, caller, () => say('closure'))
    timer.clear(other, say)
    time.pass(20)
    expect(heard).toEqual(['mine', 'closure'])
  })

  test('may arm itself anew from its own call', () => {
    let left = 3
    const again = (): void => {
      say('again')
      if (--left) timer.once(0, caller, again)
    }
    timer.once(0, caller, again)
    expect(heard).toEqual([])
    time.pass(20)
    expect(heard).toEqual(['again'])
    time.pass(100)
    expect(heard).toHaveLength(3)
  })
})

test('calls due in one frame come by due time, then by order of arming', () => {
  for (const [ms, word] of [
    [15, 'c'],
    [5, 'a'],
    [15, 'd'],
    [10, 'b'],
  ] as const)
    timer.once(ms, caller, () => say(word))
  time.pass(20)
  expect(heard.join('')).toBe('abcd')
})

test('a timer cleared by another one of the same frame stays silent', () => {
  timer.once(5, caller, () => timer.clear(caller, say))
  timer.once(10, caller, say, ['late'])
  time.pass(40)
  expect(heard).toEqual([])
})

test.each([
  { every: 10, frame: 20, ms: 200, calls: 10, why: 'at most once a frame' },
  { every: 33, frame: 100 / 3, ms: 10_000, calls: 300, why: 'a pace just below the frame rate misses none' },
  { every: 1000, frame: 3500, ms: 3500, calls: 1, why: 'a long frame makes nothing up' },
  { every: 100, frame: 30, ms: 3000, calls: 30, why: 'late frames do not slow the pace' },
])('a loop of $every ms over $ms ms in frames of $frame: $why', ({ every, frame, ms, calls }) => {
  timer.loop(every, caller, say, ['tick'])
  time.pass(ms, frame)
  expect(heard.length).toBeGreaterThanOrEqual(calls - 1)
  expect(heard.length).toBeLessThanOrEqual(calls)
})

test('frame timers count frames, however long they last', () => {
  timer.frameOnce(2, caller, say, ['second'])
  timer.frameLoop(3, caller, () => say('third'))
  time.pass(5000, 1000)
  expect(heard).toEqual(['second', 'third'])
})

test('requests for the end of a frame merge, and may ask for more', () => {
  timer.atFrameEnd(caller, () => timer.atFrameEnd(caller, say, ['newest']))
  timer.atFrameEnd(caller, say, ['old'])
  timer.atFrameEnd(caller, say, ['new'])
  timer.atFrameEnd(caller, () => timer.atFrameEnd(caller, say, ['more']))
  time.pass(20)
  expect(heard).toEqual(['newest', 'more'])
})

test('an exception stays with its own timer', () => {
  timer.once(1, caller, () => {
    throw new Error('broken')
  })
  timer.once(2, caller, say, ['next'])
  time.pass(20)
  expect(heard).toEqual(['next'])
  expect(takeErrors()).toEqual([expect.stringContaining('broken')])
})
