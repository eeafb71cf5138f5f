import { relative } from 'node:path'
import type { Page } from 'playwright-core'
import { type PageGame, startPage } from '../../tests/play/startPage'
import type { Figure } from '../bench'
import { filesIn } from '../cache'
import { buildPage } from '../page'

const ROUNDS = 4

/** The script of a panel, and the name that it has there. */
type Place = readonly [address: string, name: string]
interface Opening {
  readonly panel: string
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
    const browser = await game.page.context().newCDPSession(game.page)
    await browser.send('Performance.enable', { timeDomain: 'threadTicks' })
    // That the page's own thread has had: what else the machine does adds nothing to it.
    const spent = async (): Promise<number> => {
      const { metrics } = await browser.send('Performance.getMetrics')
      return 1000 * metrics.find(({ name }) => name === 'ThreadTime')!.value
    }
    const places = new Set(await panelsOf(game))
    // Without what they show, panels report an error.
    let hasFailed = false
    game.page.removeAllListeners('console').on('console', message => {
      hasFailed ||= message.type() === 'error'
    })
    const heaps: number[] = []
    const slowest: Opening[] = []
    for (let round = 0; round < ROUNDS; round++) {
      const openings: Opening[] = []
      for (const place of places) {
        const [address, panel] = place
        hasFailed = false
        const before = await spent()
        const isOpen = await inScript(game.page, address, open, panel)
        const ms = (await spent()) - before
        await inScript(game.page, address, close, panel)
        if (hasFailed) places.delete(place)
        else if (isOpen) openings.push({ panel, ms })
      }
      slowest.push(openings.reduce((most, one) => (one.ms > most.ms ? one : most)))
      await browser.send('HeapProfiler.collectGarbage')
      heaps.push((await browser.send('Runtime.getHeapUsage')).usedSize / 1024)
    }
    const [first, ...again] = slowest
    const last = again.at(-1)!
    return [
      {
        name: `slowest first opening of ${places.size} panels, ${first.panel}`,
        value: first.ms,
        unit: 'ms',
      },
      { name: `slowest opening after that, ${last.panel}`, value: last.ms, unit: 'ms' },
      { name: 'memory after a round', value: heaps[0], unit: 'KB' },
      { name: 'heap growth', value: (heaps.at(-1)! - heaps[1]) / (ROUNDS - 2), unit: 'KB a round' },
    ]
  } finally {
    await game.stop()
  }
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
