import { expect, test } from 'vitest'
import { Asker, inTurn } from './turns'

const busyFor = (ms: number): void => {
  const ready = performance.now() + ms
  while (performance.now() < ready);
}

test.each([
  ['asks for little', 'here', 0, 2, 3],
  ['asks from elsewhere', 'there', 100, 2, 3],
  ['asked for more', 'here', 100, 0, 10_000],
])(
  'who %s is not kept waiting by those who ask all the time',
  async (_, address, spentMs, othersMs, most) => {
    let isOver = false
    let answered = 0
    const ask = (asker: Asker): void =>
      inTurn(asker, () => {
        busyFor(othersMs)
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
    expect(answered - before).toBeLessThan(most)
  },
)
