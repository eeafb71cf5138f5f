import { afterAll, beforeAll } from 'vitest'
import { ladderRoad } from './play/ladderRoad'
import { startPage } from './play/startPage'

const game = await startPage()
beforeAll(async () => {
  await game.logIn()
  await game.reachHome()
})
afterAll(() => game.stop())

ladderRoad(game, () => game.open())
