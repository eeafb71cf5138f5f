import { expect, test } from 'vitest'
import { callerOf } from './callers'

test.each([
  ['203.0.113.7', '203.0.113.8', false],
  ['::ffff:203.0.113.7', '::ffff:203.0.113.8', false],
  ['2001:db8:1:2::7', '2001:db8:1:2:3:4:5:6', true],
  ['2001:db8::7', '2001:db8:0:0:1::', true],
  ['2001:db8:1:2::7', '2001:db8:1:3::7', false],
])('%s and %s: one household is %s', (one, other, isSame) => {
  const [here, there] = [one, other].map(remoteAddress => callerOf({ remoteAddress }))
  expect(here === there).toBe(isSame)
})
