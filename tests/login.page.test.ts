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
})

test('where a browser keeps neither storage nor cookies, whatever it says, the player is told before the game begins', async () => {
  const forgetful = await game.openAnother(page =>
    page.addInitScript(`
      Object.defineProperty(window, 'localStorage', { value: null })
      Object.defineProperty(document, 'cookie', { get: () => '', set() {} })
    `),
  )
  await forgetful.see('ViewAlert', '这个浏览器不保存任何数据')
})
