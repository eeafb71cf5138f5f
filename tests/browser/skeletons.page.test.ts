import { afterAll, beforeAll, expect, it } from 'vitest'
import { type OpenPage, openPage } from '../../tools/page/open'
import { pixelAt } from './pixelAt'

let open: OpenPage

beforeAll(async () => {
  open = await openPage('tests/browser/skeletons.ts')
  await open.page.waitForFunction('window.crowd')
})

afterAll(() => open?.close())

const PAGE = '#e8eefb'
const RED = '#ec4b3f'

it.each([
  ['both pictures at rest', 50, 50, RED],
  ['the second one on its joint', 80, 50, '#46b53a'],
  ['a joint that has turned', 150, 80, '#97d19b'],
  ['nothing where it was', 180, 50, PAGE],
  ['the other side when mirrored', 220, 50, '#46b53a'],
  ['a greyed skeleton', 350, 50, '#7a7a7a'],
])('draws %s', async (_, x, y, color) => {
  expect(await pixelAt(open.page, x, y)).toBe(color)
})
