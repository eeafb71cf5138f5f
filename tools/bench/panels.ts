import { relative } from 'node:path'
import type { CDPSession, ConsoleMessage, Page } from 'playwright-core'
import { type PageGame, startPage } from '../../tests/play/startPage'
import type { Figure } from '../bench'
import { filesIn } from '../building/cache'
import { printErrors } from '../page/browser'
import { buildPage } from '../page/build'

const ROUNDS = 4

/** The script of a panel, and the name that it has there. */
type Place = readonly [address: string, name: string]
interface Opening {
  readonly place: Place
  readonly ms: number
}

/**
 * Opens every panel of the built page that need not be told what to show, round after round. Wanted: the slowest within 300 ms
 * at first, its script and package included, within 50 ms after that; and a level memory.
 */
export async function bench(): Promise<Figure[]> {
  const game = await startPage()
  try {
    await game.logInAsVeteran()
    await game.reachHome()
    const all = await panelsOf(game)
    const { page } = game
    const browser = await page.context().newCDPSession(page)
    await browser.send('Performance.enable', { timeDomain: 'threadTicks' })
    page.removeAllListeners('console')
    const first = await openAll(page, browser, all)
    // Who has missed something to show has said so, and stays closed. From now on an error is one, and is printed.
    printErrors(page)
    const places = first.map(({ place }) => place)
    const heaps = [await heapOf(browser)]
    let again = first
    for (let round = 1; round < ROUNDS; round++) {
      again = await openAll(page, browser, places)
      heaps.push(await heapOf(browser))
    }
    return [
      { name: 'panels that need not be told what to show', value: places.length, unit: `of ${all.length}` },
      slowestOf('first opening', first),
      slowestOf('opening after that', again),
      { name: 'memory after a round', value: heaps[0], unit: 'KB' },
      { name: 'heap growth', value: (heaps.at(-1)! - heaps[1]) / (ROUNDS - 2), unit: 'KB a round' },
    ]
  } finally {
    await game.stop()
  }
}

function slowestOf(what: string, openings: readonly Opening[]): Figure {
  const { place, ms } = openings.reduce((most, one) => (one.ms > most.ms ? one : most))
  return { name: `slowest ${what}, ${place[1]}`, value: ms, unit: 'ms' }
}

/** Those that have really opened, without an error. */
async function openAll(page: Page, browser: CDPSession, places: readonly Place[]): Promise<Opening[]> {
  let errors = 0
  const count = (message: ConsoleMessage): void => {
    if (message.type() === 'error') errors++
  }
  page.on('console', count)
  const openings: Opening[] = []
  for (const place of places) {
    const [address, panel] = place
    const [errorsBefore, before] = [errors, await spentBy(browser)]
    const isOpen = await inScript(page, address, open, panel)
    const ms = (await spentBy(browser)) - before
    await inScript(page, address, close, panel)
    if (isOpen && errors === errorsBefore) openings.push({ place, ms })
  }
  page.off('console', count)
  return openings
}

/** Milliseconds that the page's own thread has had: what else the machine does adds nothing to it. */
async function spentBy(browser: CDPSession): Promise<number> {
  const { metrics } = await browser.send('Performance.getMetrics')
  return 1000 * metrics.find(({ name }) => name === 'ThreadTime')!.value
}

async function heapOf(browser: CDPSession): Promise<number> {
  await browser.send('HeapProfiler.collectGarbage')
  return (await browser.send('Runtime.getHeapUsage')).usedSize / 1024
}

/** All that the built scripts export. Looking loads them, so it happens on a page of its own. */
async function panelsOf(game: PageGame): Promise<Place[]> {
  const folder = await buildPage()
  const scripts = (await filesIn(folder)).filter(file => /Control-[^/]*\.js$/.test(file))
  const { page } = await game.openAnother()
  const places: Place[] = []
  for (const script of scripts) {
    const address = game.server.address + relative(folder, script)
    for (const name of await inScript(page, address, panelsIn)) places.push([address, name])
  }
  await page.close()
  return places
}

/** Runs a function on what a script of the page exports. The page gets it as text. */
const inScript = <Answer>(
  page: Page,
  address: string,
  use: (script: Record<string, any>, name: string) => Answer,
  name = '',
): Promise<Awaited<Answer>> =>
  page.evaluate(`import('${address}').then(script => (${use})(script, '${name}'))`)

const panelsIn = (script: Record<string, any>): string[] =>
  Object.keys(script).filter(name => script[name].prototype?.lockUntil && script[name].getInstance)

/** Ends when the panel has been drawn. Some see nothing to show, and stay closed. */
async function open(script: Record<string, any>, name: string): Promise<boolean> {
  const { scene } = script[name].getInstance()
  scene.showScene()
  for (let frame = 0; frame < 100 && !scene.m_viewRender?.parent; frame++)
    await new Promise(requestAnimationFrame)
  await new Promise(requestAnimationFrame)
  return !!scene.m_viewRender?.parent
}

async function close(script: Record<string, any>, name: string): Promise<void> {
  const { scene } = script[name].getInstance()
  scene.hideScene()
  for (let frame = 0; frame < 100 && scene.m_viewRender?.parent; frame++)
    await new Promise(requestAnimationFrame)
}
