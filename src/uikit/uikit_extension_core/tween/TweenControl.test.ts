import { afterEach, expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { takeErrors } from '../../../../tests/errors'
import { TweenControl } from './TweenControl'

const time = new TestTime()
const ticks = TweenControl.getInstance()

/** Notes its name and what it gets, and does something in its turn. */
const ticked = (name: string, heard: unknown[], act = (): void => {}) => ({
  refresh(delta: number) {
    heard.push([name, delta])
    act()
  },
})

afterEach(() => {
  ticks.speedChange(1)
  ticks.resume()
})

test('real time, game time that never stops, and game time that does', () => {
  const heard: unknown[] = []
  const [special, noStop, stoppable] = ['special', 'no stop', 'stoppable'].map(name => ticked(name, heard))
  ticks.addTween(stoppable)
  ticks.addNoStopTween(noStop)
  ticks.addTweenSpecal(special)
  ticks.addTweenSpecal(special)
  ticks.addTween(null)
  ticks.speedChange(1.8)
  time.pass(33, 33)
  expect(heard.splice(0)).toEqual([
    ['special', 33],
    ['no stop', 59.4],
    ['stoppable', 59.4],
  ])
  ticks.stop()
  time.pass(33, 33)
  expect(heard.splice(0)).toEqual([
    ['special', 33],
    ['no stop', 59.4],
  ])
  ticks.resume()
  ticks.removeTweenSpecail(special)
  ticks.removeNoStopTween(noStop)
  ticks.removeTween(stoppable)
  time.pass(33, 33)
  expect(heard).toEqual([])
})

test('who leaves in a tick is passed over, who joins waits for the next; a faulty one stops nobody', () => {
  const heard: unknown[] = []
  const late = ticked('late', heard)
  const gone = ticked('gone', heard)
  const faulty = ticked('faulty', heard, () => {
    ticks.removeTween(faulty)
    throw new Error('on purpose')
  })
  const first = ticked('first', heard, () => {
    ticks.removeTween(gone)
    ticks.addTween(late)
  })
  for (const tween of [faulty, first, gone]) ticks.addTween(tween)
  time.pass(33, 33)
  time.pass(33, 33)
  expect(heard.map(([name]: any) => name)).toEqual(['faulty', 'first', 'first', 'late'])
  expect(takeErrors()).toEqual([expect.stringContaining('on purpose')])
  ticks.removeTween(first)
  ticks.removeTween(late)
})

test('a device clock that stands still or is set back does not turn time around', () => {
  const heard: unknown[] = []
  const special = ticked('special', heard)
  ticks.addTweenSpecal(special)
  vi.spyOn(clock, 'date').mockReturnValue(0)
  time.pass(66, 33)
  expect(heard).toEqual([
    ['special', 33],
    ['special', 33],
  ])
  ticks.removeTweenSpecail(special)
})
