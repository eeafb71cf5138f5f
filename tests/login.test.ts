import { afterAll, expect, test } from 'vitest'
import { newPlayer } from './play/startGame'

const game = await newPlayer('Ann')
afterAll(() => game.stop())
test('logs in', async () => {
  expect(game.onServer.role.name).toBe('Ann')
})
