import { expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { serverSeconds } from '../time/serverClock'
import { Countdowns } from './Countdowns'

test.each([
  ['a moment', (end: number) => end],
  ['a question that each drawing makes anew', (end: number) => () => end - serverSeconds()],
])('a text that is drawn anew just as its time is up tells of the end, once: %s', (_, deadlineOf) => {
  const time = new TestTime()
  const countdowns = new Countdowns()
  const text = { text: '' }
  const end = serverSeconds() + 1.1
  let ends = 0
  const draw = (): void => countdowns.set(text, deadlineOf(end), { format: String, ended: () => ends++ })
  draw()
  time.pass(1120)
  draw()
  expect([text.text, ends]).toEqual(['0', 0])
  time.pass(1000)
  draw()
  time.pass(1000)
  expect(ends).toBe(1)
})
