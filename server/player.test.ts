import { expect, test } from 'vitest'
import type { WebSocket } from 'ws'
import { openToVisitors } from '../tests/play/visitors'
import { callerAt } from './net/callers'

const { visitor } = await openToVisitors()

/** A line that brings nothing of what it is told. */
class DeafLine {
  bufferedAmount = 0
  private readonly unsent: (() => void)[] = []

  send(bytes: Uint8Array, done?: () => void): void {
    this.bufferedAmount += bytes.length
    if (done) this.unsent.push(done)
  }

  close(): void {}

  terminate(): void {
    this.bufferedAmount = 0
    for (const done of this.unsent.splice(0)) done()
  }
}

test('those at one address who never listen fill the memory neither together, nor by coming again', () => {
  const home = callerAt('203.0.113.7')
  const lines = Array.from({ length: 100 }, (_, at) => {
    const { player } = visitor(`Deaf${at % 25}`)
    const line = new DeafLine()
    player.join(line as unknown as WebSocket, [])
    Object.assign(player, { caller: home })
    for (let told = 0; told < 30; told++) player.sendWritten(1, new Uint8Array(100_000))
    return line
  })
  const waiting = () => lines.reduce((sum, { bufferedAmount }) => sum + bufferedAmount, 0)
  expect(waiting()).toBeGreaterThan(50 << 20)
  expect(waiting()).toBeLessThan(70 << 20)
  for (const line of lines) line.terminate()
  expect(home.unheard).toBe(0)
})
