import { afterAll, expect, test } from 'vitest'
import { startPage } from './play/startPage'

const game = await startPage()
afterAll(() => game.stop())

test('a new player comes home, and a new page takes them straight back there', async () => {
  await game.logIn('小火龙')
  await game.reachHome()
  const { role } = game.onServer

  await game.open()
  await game.see('opening')
  await game.reachHome()
  await game.until('the name', async () => (await game.screen()).includes('小火龙'))
  expect(game.onServer.role).toBe(role)
  expect(game.errors).toEqual([])
})
