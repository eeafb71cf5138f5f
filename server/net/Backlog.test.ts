import { expect, test } from 'vitest'
import type { WebSocket } from 'ws'
import { Backlog } from './Backlog'

/** Brings what it is told when it is wanted to. */
class Line {
  readonly OPEN = 1
  readyState = 1
  private readonly waiting: (() => void)[] = []

  send(_bytes: Uint8Array, done: () => void): void {
    this.waiting.push(done)
  }

  bring(): void {
    for (const done of this.waiting.splice(0)) done()
  }

  close(): void {
    this.readyState = 2
  }

  /** A connection that has ended calls back, too. */
  terminate(): void {
    this.readyState = 2
    queueMicrotask(() => this.bring())
  }
}

const MB = 1 << 20
const backlog = new Backlog()
const lines = (count: number) => Array.from({ length: count }, () => new Line())
const tell = (line: Line, bytes: number) => backlog.tell(line as unknown as WebSocket, new Uint8Array(bytes))
const open = (all: readonly Line[]) => all.filter(({ readyState }) => readyState === 1).length

test('those who never listen fill no memory, and keep none of their neighbours from hearing', async () => {
  const deaf = lines(100)
  const neighbour = new Line()
  for (const line of deaf) {
    for (let part = 0; part < 3; part++) tell(line, MB)
    tell(neighbour, 300_000)
    neighbour.bring()
  }
  expect(backlog.bytes).toBeGreaterThan(60 * MB)
  expect(backlog.bytes).toBeLessThan(64 * MB)
  expect([open(deaf), open([neighbour])]).toEqual([21, 1])

  const [last] = deaf.slice(-1)
  tell(last, 2 * MB)
  expect(open([last])).toBe(0)

  backlog.hangUp(deaf[90] as unknown as WebSocket, 1000)
  for (const line of deaf) line.terminate()
  await Promise.resolve()
  expect(backlog.bytes).toBe(0)
})
