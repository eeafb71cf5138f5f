import type { Page } from 'playwright-core'
import { afterAll, test } from 'vitest'
import { type PageGame, startPage } from './play/startPage'

/** What came after Safari 15, Chromium 90 or Firefox 100. */
const YOUNGER = {
  'Array.prototype': 'at findLast findLastIndex toReversed toSorted toSpliced with',
  'String.prototype': 'at isWellFormed toWellFormed',
  'Object.getPrototypeOf(Int8Array.prototype)': 'at findLast findLastIndex toReversed toSorted with',
  'Object.getPrototypeOf(Object.getPrototypeOf([].values()))':
    'drop every filter find flatMap forEach map reduce some take toArray',
  'Set.prototype': 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  'CanvasRenderingContext2D.prototype': 'reset roundRect',
  'AbortSignal.prototype': 'throwIfAborted',
  Array: 'fromAsync',
  AbortSignal: 'any timeout',
  Crypto: 'randomUUID',
  Map: 'groupBy',
  Object: 'groupBy hasOwn',
  Promise: 'try withResolvers',
  URL: 'canParse parse',
  window:
    'CompressionStream DecompressionStream OffscreenCanvas reportError requestIdleCallback structuredClone',
}
const forget = Object.entries(YOUNGER)
  .flatMap(([owner, names]) => names.split(' ').map(name => `delete ${owner}.${name};`))
  .join('\n')

const game = await startPage()
afterAll(() => game.stop())

async function inOlderBrowser(page: PageGame): Promise<PageGame> {
  await page.page.addInitScript(forget)
  await page.open()
  return page
}

test('an older browser shows a veteran tasks and events, and leads a newcomer through the story', async () => {
  const veteran = await inOlderBrowser(game)
  await veteran.logInAsVeteran()
  for (const entrance of ['entrance_tasks', 'entrance_activities']) await veteran.see(entrance)
  game.server.game.hasTutorial = true
  const newcomer = await inOlderBrowser(await game.openAnother())
  await newcomer.logIn()
  await newcomer.tap('txt_skip')
  await newcomer.see('bone_finger')
})

test('a first script that does not come is asked for again by a tap', async () => {
  const page = await game.page.context().browser()!.newPage()
  await page.route(/index-[^/]*\.js$/, route => route.abort(), { times: 1 })
  await page.goto(game.server.address)
  await page.getByText('Tap to try again').waitFor()
  await page.mouse.click(100, 500)
  await page.waitForFunction(() => 'stage' in window)
  await page.close()
})

test.each<[string, (page: Page) => Promise<unknown>]>([
  [
    'cannot read the scripts',
    page =>
      page.route(/index-[^/]*\.js$/, route =>
        route.fulfill({ contentType: 'text/javascript', body: 'class Game { static ? }' }),
      ),
  ],
  ['runs no modules', page => page.addInitScript('delete HTMLScriptElement.prototype.noModule')],
  ['lacks what the pictures need', page => page.addInitScript('delete window.createImageBitmap')],
])('a browser that %s reads on the page that it is too old', async (_, grow) => {
  const page = await game.page.context().browser()!.newPage()
  await grow(page)
  await page.goto(game.server.address)
  await page.getByText('This browser is too old').waitFor()
  await page.close()
})
