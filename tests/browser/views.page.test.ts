import type { CDPSession } from 'playwright-core'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { type OpenPage, openPage } from '../../tools/page/open'

let open: OpenPage
let finger: CDPSession

beforeAll(async () => {
  open = await openPage('tests/browser/views.ts')
  await until('window.ready')
  finger = await open.page.context().newCDPSession(open.page)
})

afterAll(() => open?.close())

/** Waits for something on the page, in the words of `views.ts`, and gives it. */
const until = async <T>(holds: string): Promise<T> =>
  (await open.page.waitForFunction(holds)).jsonValue() as Promise<T>

async function touch(type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0): Promise<void> {
  await finger.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] })
}

async function tap(object: string): Promise<void> {
  const { x, y } = await until<{ x: number; y: number }>(`middle(${object})`)
  await touch('touchStart', x, y)
  await touch('touchEnd')
}

it('drags a list without choosing a row, then chooses the tapped one', async () => {
  await touch('touchStart', 100, 220)
  for (let y = 210; y >= 60; y -= 10) await touch('touchMove', 100, y)
  // The first points only tell a drag from a tap.
  await until('list.scrollPane.scrollY === 148')
  await touch('touchEnd')
  await until('!list.scrollPane.underWay')
  expect(await until('String(list.selectedIndex)')).toBe('-1')
  await tap('list.rowOfIndex(Math.ceil(list.scrollPane.scrollY / list.rowSize[1]) + 1)')
  await until('list.selectedIndex > 3')
})

it('opens the choices of a drop-down and takes one', async () => {
  await tap('combo')
  await tap('root.getChildAt(3)?.m_list_choose.getChildAt(2)')
  await until('combo.title === "Ice"')
})

it('writes in a field, until a tap elsewhere', async () => {
  await tap('field')
  await until('document.activeElement.tagName === "INPUT"')
  await open.page.keyboard.type('Ada')
  await tap('combo')
  await until('document.activeElement === document.body')
  await open.page.keyboard.type('more')
  await until('field.text === "Ada"')
})
