import { expect, test } from 'vitest'
import { Asker, inTurn } from './turns'

const busyFor = (ms: number): void => {
  const ready = performance.now() + ms
  while (performance.now() < ready);
}

test.each([
  ['asks for little', 'here', 0],
  ['asks from elsewhere', 'there', 100],
])('who %s waits for nobody, however many ask all the time', async (_, address, spentMs) => {
  let isOver = false
  let answered = 0
  const ask = (asker: Asker): void =>
    inTurn(asker, () => {
      busyFor(2)
      answered++
      if (!isOver) ask(asker)
    })
  const player = new Asker(address)
  const time = performance.now()
  player.own.add(time - spentMs, time)
  for (let count = 0; count < 50; count++) ask(new Asker('here'))
  while (answered < 60) await new Promise(done => setImmediate(done))
  const before = answered
  await new Promise<void>(done => inTurn(player, done))
  isOver = true
  expect(answered - before).toBeLessThan(3)
})
