import { Socket } from 'node:net'
import { expect, test } from 'vitest'
import { callerAt, MOST_IN_ALL, MOST_SOCKETS, noteStage, takeCall } from './callers'

test.each([
  ['203.0.113.7', '203.0.113.8', false],
  ['::ffff:203.0.113.7', '::ffff:203.0.113.8', false],
  ['2001:db8:1:2::7', '2001:db8:1:2:3:4:5:6', true],
  ['2001:db8::7', '2001:db8:0:0:1::', true],
  ['2001:db8:1:2::7', '2001:db8:1:ff::7', true],
  ['2001:db8:1:2::7', '2001:db8:1:102::7', false],
  ['2001:db8:1:2::7', '2001:db8:2:2::7', false],
])('%s and %s: one household is %s', (one, other, isSame) => {
  expect(callerAt(one) === callerAt(other)).toBe(isSame)
})

test('a household that calls from ever new nets is one soon, and neighbours are not part of it', () => {
  const nets = Array.from({ length: 256 }, (_, net) => callerAt(`2001:db8:3:${(256 * net).toString(16)}::7`))
  expect(new Set(nets).size).toBe(3)
  expect(callerAt('2001:db8:3:1::7')).toBe(nets[0])
  expect(nets).not.toContain(callerAt('2001:db8:4::7'))
})

const call = (remoteAddress?: string) => {
  const socket = Object.defineProperty(new Socket(), 'remoteAddress', { value: remoteAddress })
  takeCall(socket)
  return socket
}

test.each([
  ['say nothing keep nobody at their address out', 'entrance'],
  ['have only logged in keep nobody out either', 'login'],
  ['play are not sent away for somebody who comes', 'play'],
] as const)('as many as an address may have, who %s', async (_, stage) => {
  const crowd = Array.from({ length: MOST_SOCKETS }, () => call())
  for (const socket of crowd) noteStage(socket, () => stage)
  const newcomer = call()
  expect([crowd[0].destroyed, newcomer.destroyed]).toEqual([stage !== 'play', stage === 'play'])
  for (const socket of [newcomer, ...crowd]) socket.destroy()
  await new Promise(setImmediate)
})

test('who is about to log in gives way to no crowd that has, when somebody else calls', async () => {
  const crowd = Array.from({ length: MOST_SOCKETS }, () => call())
  for (const socket of crowd) noteStage(socket, () => 'login')
  const newcomers = [call(), call(), call()]
  expect(newcomers.map(({ destroyed }) => destroyed)).toEqual([false, false, false])
  for (const socket of [...newcomers, ...crowd]) socket.destroy()
  await new Promise(setImmediate)
})

test('where all together have too many, the address with most gives way, and nobody who has come from elsewhere', async () => {
  const neighbour = call('203.0.113.1')
  const crowd = Array.from({ length: MOST_IN_ALL - 1 }, (_, at) => call(`203.0.113.${2 + (at % 9)}`))
  const largest = call('203.0.113.2')
  expect(crowd.filter(({ destroyed }) => destroyed)).toEqual([crowd[0]])
  expect([neighbour.destroyed, largest.destroyed]).toEqual([false, false])
  for (const socket of [neighbour, largest, ...crowd]) socket.destroy()
  await new Promise(setImmediate)
})
