import { lookAt } from '../../tests/play/lookAt'
import { type PageGame, startPage } from '../../tests/play/startPage'
import type { Figure } from '../bench'
import { firstScriptSize, sizeBeforeHome } from '../checks/firstScript'
import { buildPage } from '../page/build'

const RUNS = 5

/** The start of the game, as its page tells it. Wanted: 500 KB, 300 ms, and login within 1500 ms. */
export async function bench(): Promise<Figure[]> {
  // The first opening also starts the browser itself; the others count. Each fetches everything anew.
  const game = await startPage()
  const browser = await game.page.context().newCDPSession(game.page)
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true })
  const runs: number[][] = []
  for (let i = 0; i < RUNS; i++) runs.push(await times(game))
  await game.stop()
  const names = ['opening picture painted', 'loading screen drawn', 'login reached']
  return [
    { name: 'first script, compressed', value: await firstScriptSize(await buildPage()), unit: 'KB' },
    {
      name: 'all script before home, compressed',
      value: await sizeBeforeHome(await buildPage()),
      unit: 'KB',
    },
    ...names.map((name, i) => ({ name, value: middle(runs.map(run => run[i])), unit: 'ms' })),
  ]
}

const middle = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1]

/** Milliseconds from navigation on. */
async function times(game: PageGame): Promise<number[]> {
  // Ending the game of the run before is no part of a start.
  await game.page.goto('about:blank')
  await game.open()
  const look = `(${lookAt})(window.stage)`
  const drawn = await game.moment(`${look}.place('opening')`)
  const loaded = await game.moment(`${look}.place('btn_begin')`)
  const [painted] = await game.page.evaluate(() =>
    performance.getEntriesByName('first-contentful-paint').map(entry => entry.startTime),
  )
  return [painted, drawn, loaded]
}
