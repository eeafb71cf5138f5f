/*
 * Plays the login in a real browser page, with its own mouse, keyboard, touch and storage. The
 * first test uses the shared page and loads it anew; the others open pages of their own, so they
 * do not depend on where it stands.
 */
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
  // toBe compares the object itself: the new page has led back to the same role on the server, and
  // not to a second one of that name.
  expect(game.onServer.role).toBe(role)
})

test.each(['mouse', 'finger'])(
  'by %s, a tap into the name field and writing replace the suggested name',
  async hand => {
    const other = await game.openAnother()
    await other.tap('btn_begin')
    await other.see('btn_create')
    const field = other.page.locator('input')
    if (hand === 'mouse') await other.tap('txt_name')
    else {
      const session = await other.page.context().newCDPSession(other.page)
      await session.send('Emulation.setTouchEmulationEnabled', { enabled: true })
      const [x, y] = await other.placeOf('txt_name')
      const scale: number = await other.page.evaluate('window.stage.pageScale')
      // The gesture wants page pixels, while placeOf gives places on the stage: at a scale of 0.5,
      // 200 on the stage is 100 on the page.
      await session.send('Input.synthesizeTapGesture', {
        x: x * scale,
        y: y * scale,
        gestureSourceType: 'touch',
      })
    }
    // The input shows up after the tap; keys typed earlier would miss it.
    await field.waitFor()
    await other.page.keyboard.type('Zoe')
    expect(await field.inputValue()).toBe('Zoe')
  },
)

test('where a browser keeps neither storage nor cookies, whatever it says, the player is told before the game begins', async () => {
  const forgetful = await game.openAnother(page =>
    page.addInitScript(`
      Object.defineProperty(window, 'localStorage', { value: null })
      Object.defineProperty(document, 'cookie', { get: () => '', set() {} })
    `),
  )
  await forgetful.see('ViewAlert', '这个浏览器不保存任何数据')
})
