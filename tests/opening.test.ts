import { afterAll, expect, test } from 'vitest'
import { LOST, opening } from './opening'
import { startGame } from './play/startGame'

const game = await startGame([...LOST, 'load/h5-31111333.jpg'])
afterAll(() => game.stop())

test('a package that cannot be loaded can be asked for again', async () => {
  await opening(game)
  expect(await game.screen()).toContain('txt_hint')
})
