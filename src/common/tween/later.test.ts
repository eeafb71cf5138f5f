import { beforeEach, expect, test } from 'vitest'
import { Step } from '@/common/stepbystep/Step'
import { Callback } from '@/engine/Callback'
import { TestTime } from '@/engine/node/TestTime'
import { ConfigIntTableData } from '@/staticdata/player'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { DelayCall } from '@/utils/DelayCall'
import { rows } from '../../../content/rows'
import { useTables } from '../../../tools/tables/fixture'
import { AnimationControl } from './AnimationControl'

const time = new TestTime()
const ticks = TweenControl.getInstance()
const animations = AnimationControl.getInstance()

let done: unknown[]
const tell = (name: unknown) => () => void done.push(name)
beforeEach(() => {
  done = []
})

test('delayed calls wait while the game is paused; those due together come newest first', () => {
  DelayCall.call(tell('a'), 100)
  DelayCall.call(new Callback(done, done.push, ['b']), 90)
  ticks.stop()
  time.pass(500)
  expect(done).toEqual([])
  ticks.resume()
  time.pass(132, 33)
  expect(done).toEqual(['b', 'a'])
})

test('a delayed call may drop others and ask for new ones', () => {
  DelayCall.call(tell('dropped'), 10, 'x')
  const again = (): void => {
    done.push('again')
    DelayCall.removeCallByTag('x')
    if (done.length < 3) DelayCall.call(again, 0)
  }
  DelayCall.call(again, 10)
  time.pass(33, 33)
  expect(done).toEqual(['again'])
  time.pass(99, 33)
  expect(done).toEqual(['again', 'again', 'again'])
})

test('delayed calls are dropped by tag, or run at once', () => {
  for (const [name, tag] of Object.entries({ a: 5, b: '5', c: 6 })) DelayCall.call(tell(name), 10, tag)
  DelayCall.removeCallByTag(6)
  DelayCall.removeCallByTag('5', true)
  expect(done).toEqual(['b', 'a'])
  time.pass(99, 33)
  expect(done).toEqual(['b', 'a'])
})

test('steps follow each other, and can be used again afterwards', () => {
  for (const name of ['first', 'second']) {
    Step.ct(tell(`${name} a`))
      .ct(tell(`${name} b`), 500)
      .ct(tell(`${name} c`))
      .run()
    expect(done).toEqual([`${name} a`])
    time.pass(480)
    expect(done.length).toBe(1)
    time.pass(40)
    expect(done.splice(0)).toEqual([`${name} a`, `${name} b`, `${name} c`])
  }
})

test('a number counts up in whole numbers, one text at a time', () => {
  const shown: unknown[] = []
  const text = {
    set text(value: any) {
      shown.push(value)
    },
  }
  animations.animNumberChange(text, 0, 10, 1, 42, '+%s')
  animations.animNumberChange({ text: 'other' }, 0, 5)
  time.pass(24 * 42 - 22, 42)
  expect([shown[0], shown[3], shown.length, animations.number_playing]).toEqual(['+0', '+1', 24, true])
  time.pass(84, 42)
  expect([shown.at(-1), shown.length, animations.number_playing]).toEqual(['+10', 25, false])
  animations.animNumberChange(text, 3, 1)
  time.pass(2000)
  expect(shown.slice(25).filter((value, at, all) => value !== all[at - 1])).toEqual(['3', '2', '1'])
})

test('a bar fills and then tells; one that has nothing to fill tells at once', () => {
  useTables(rows(ConfigIntTableData, [{ name: 'userInfo_numChange_totalTime', value: '420' }]))
  const bar = { value: 0 }
  animations.animProgressValue(bar, 0, 100, tell('full'))
  animations.animProgressValue(bar, 5, 5, tell('ignored'))
  time.pass(210)
  expect([bar.value, done]).toEqual([50, []])
  time.pass(252)
  expect([bar.value, done]).toEqual([100, ['full']])
  animations.animProgressValue(bar, 50, 40, tell('at once'))
  expect([bar.value, done]).toEqual([40, ['full', 'at once']])
})
