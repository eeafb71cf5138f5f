import { expect, test, vi } from 'vitest'
import { callerAt } from './callers'
import { Asker, inTurn, isAnybodyWaiting, type Kind } from './turns'

const busyFor = (ms: number): void => {
  const ready = performance.now() + ms
  while (performance.now() < ready);
}

interface Situation {
  address: string
  /** Lately, by the player and their address. */
  spentMs: number
  kind?: Kind
  /** What the crowd costs in its turns, and beside them. */
  turnMs: number
  besideMs: number
  /** So many turns of the crowd come before the player's. */
  most: number
}

test.each<[string, Situation]>([
  ['asks for little', { address: 'a crowd', spentMs: 0, turnMs: 2, besideMs: 0, most: 30 }],
  // A login costs as much as a crowd that asks for little, but all the time.
  ['has just come', { address: 'a crowd', spentMs: 3000, turnMs: 1, besideMs: 0, most: 110 }],
  [
    'asks for something else',
    { address: 'a crowd', spentMs: 3000, kind: 'entrance', turnMs: 2, besideMs: 0, most: 30 },
  ],
  ['asks from elsewhere', { address: 'home', spentMs: 100, turnMs: 2, besideMs: 0, most: 30 }],
  // As files do, which are sent after the turn.
  ['asks beside large files', { address: 'home', spentMs: 100, turnMs: 0, besideMs: 4, most: 30 }],
])('who %s is not kept waiting by a crowd that asks all the time', async (who, situation) => {
  const { address, spentMs, kind = 'play', turnMs, besideMs, most } = situation
  let isOver = false
  let answered = 0
  const ask = (asker: Asker) =>
    inTurn(asker, () => {
      busyFor(turnMs)
      setImmediate(busyFor, besideMs)
      answered++
      if (!isOver) ask(asker)
    })
  const player = new Asker(callerAt(`${who}: ${address}`), kind)
  player.cost.add(spentMs, performance.now())
  for (let count = 0; count < 50; count++) ask(new Asker(callerAt(`${who}: a crowd`), 'play'))
  while (answered < 60) await new Promise(done => setImmediate(done))
  const before = answered
  await new Promise<void>(done => inTurn(player, done))
  isOver = true
  expect(answered - before).toBeLessThan(most)
  // Else the next crowd would share its turns with this one.
  while (isAnybodyWaiting()) await new Promise(done => setImmediate(done))
})

test('a whole school that has just logged in does not wait for one address that asks for much all the time', async () => {
  const pupils = Array.from({ length: 60 }, () => new Asker(callerAt('a school'), 'play'))
  const all = (ms: number) =>
    Promise.all(
      pupils.map(
        pupil =>
          new Promise<void>(done =>
            inTurn(pupil, () => {
              busyFor(ms)
              done()
            }),
          ),
      ),
    )
  await all(5)
  let dear = 0
  let isOver = false
  const askMuch = (asker: Asker) =>
    inTurn(asker, () => {
      busyFor(5)
      dear++
      if (!isOver) askMuch(asker)
    })
  for (let count = 0; count < 50; count++) askMuch(new Asker(callerAt('one address'), 'play'))
  await all(1)
  isOver = true
  expect(dear).toBeLessThan(30)
  while (isAnybodyWaiting()) await new Promise(done => setImmediate(done))
})

test('who has just logged in does not wait until all who load the page elsewhere have, too', async () => {
  let answered = 0
  let isOver = false
  const load = (asker: Asker) =>
    inTurn(asker, () => {
      busyFor(2)
      answered++
      if (!isOver) load(asker)
    })
  for (let home = 0; home < 50; home++) load(new Asker(callerAt(`home ${home}`), 'file'))
  const player = callerAt('a player')
  await new Promise<void>(done =>
    inTurn(new Asker(player, 'login'), () => {
      busyFor(40)
      done()
    }),
  )
  const before = answered
  await new Promise<void>(done => inTurn(new Asker(player, 'play'), done))
  isOver = true
  expect(answered - before).toBeLessThan(300)
  while (isAnybodyWaiting()) await new Promise(done => setImmediate(done))
})

test('many who want little of one kind do not each wait for somebody who wants much of another', async () => {
  let dear = 0
  let left = 50
  const askMuch = (asker: Asker) =>
    inTurn(asker, () => {
      busyFor(5)
      dear++
      if (left) askMuch(asker)
    })
  for (let count = 0; count < 3; count++) askMuch(new Asker(callerAt('ranks'), 'question'))
  for (let count = 0; count < 50; count++) inTurn(new Asker(callerAt('logins'), 'entrance'), () => left--)
  while (isAnybodyWaiting()) await new Promise(done => setImmediate(done))
  expect(dear).toBeLessThan(15)
})

test('a fault in one turn ends neither the server nor the line', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {})
  const asker = new Asker(callerAt('faulty'), 'entrance')
  inTurn(asker, () => {
    throw new Error('a fault')
  })
  await new Promise<void>(done => inTurn(asker, done))
  expect(told).toHaveBeenCalledOnce()
  told.mockRestore()
})

test('who has gone before their turn no longer stands in the line', async () => {
  const asker = new Asker(callerAt('gone'), 'entrance')
  const leave = [1, 2].map(() => inTurn(asker, () => expect.unreachable()))
  leave[0]()
  expect(isAnybodyWaiting()).toBe(true)
  leave[1]()
  expect(isAnybodyWaiting()).toBe(false)
  await new Promise<void>(done => setImmediate(() => inTurn(asker, done)))
})
