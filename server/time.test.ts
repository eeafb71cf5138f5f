import { expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { after, runTimers } from './time'

const time = new TestTime()

test('of hundreds of things that are due at once, some wait, so that others have their turn', () => {
  let done = 0
  for (let count = 0; count < 100; count++)
    after(1000, () => {
      time.skip(10)
      done++
    })
  time.skip(1000)
  runTimers()
  expect(done).toBe(3)
  while (done < 100) runTimers()
})
