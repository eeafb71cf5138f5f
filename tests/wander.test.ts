import { afterAll, expect, test } from 'vitest'
import { veteran } from './play/startGame'
import { Wanderer } from './play/Wanderer'

const game = await veteran()
afterAll(() => game.stop())

test('tapping at random, with cut lines, meets no error and no blocked screen', async () => {
  const wanderer = new Wanderer(game, 1)
  await wanderer.wander(400)
  expect(wanderer.scenesSeen.size).toBeGreaterThan(3)
})
