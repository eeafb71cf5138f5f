import { afterAll, expect, test } from 'vitest'
import { openGame } from './play/startGame'

const game = await openGame()
afterAll(() => game.stop())

test('after a long look at the title screen the bar only goes forward, and nobody is asked to reload at once', async () => {
  await game.see('btn_begin')
  await game.wait(20_000)
  await game.tap('btn_begin')
  await game.tap('btn_create')
  const shares: number[] = []
  // Until then it lies under the page on which the role is made.
  await game.seeNo('btn_create')
  await game.until('home', async () => {
    shares.push(Number.parseInt((await game.reads('txt_percent')) ?? '100', 10))
    expect(await game.sees('btn_clear')).toBe(false)
    return game.sees('pvpModerl')
  })
  expect(shares).toEqual(shares.toSorted((a, b) => a - b))
})
