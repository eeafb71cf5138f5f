import type { CDPSession } from 'playwright-core'
import { PveBulletControl } from '../../src/modules/battle/base/bullet/PveBulletControl'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { sumOf } from '../../src/utils/sumOf'
import { type PageGame, startPage } from '../../tests/play/startPage'
import { play } from '../battle/play'
import { robotBattle } from '../battle/setups'
import { useContent } from '../battle/useContent'
import type { Figure } from '../bench'

export const SETUP = robotBattle(7)
const FRAMES = 360
/** Before them, in which the browser compiles and pools fill. */
const WARM_FRAMES = 600
const BATTLES = 10
/** On the way to a tick. Drawing takes most of the time, and much more of it on a busy machine. */
const TICKS_PER_DRAWING = 400

/**
 * The drawn battle, in the built page. Wanted at its height: a frame's scripts within 4 ms, three draw calls and 12 KB, and
 * memory that doesn't grow from battle to battle.
 */
export async function bench(): Promise<Figure[]> {
  const height = findHeight()
  const game = await startPage()
  try {
    await game.logIn()
    await game.reachHome()
    // A small window: what counts is the scripts' work, and the processor draws the pixels too.
    await game.page.setViewportSize({ width: 160, height: 284 })
    const browser = await game.page.context().newCDPSession(game.page)
    return [
      { name: 'units at the height of a battle', value: height.units, unit: '' },
      ...(await framesAt(game, browser, height.tick)),
      { name: 'heap growth in the browser', value: await heapGrowth(game, browser), unit: 'KB a battle' },
    ]
  } finally {
    await game.stop()
  }
}

/** The tick that ends the seconds with most on the field. */
export function findHeight(): { tick: number; units: number } {
  useContent()
  const counts: number[] = []
  play(SETUP, () => {
    const towers = PveTowerControl.getInstance().getTowerDic().list
    const monsters = PveMonsterControl.getInstance().getBOMonstersDic().list
    counts.push(towers.length + monsters.length + PveBulletControl.getInstance().bullets.length)
  })
  const ticks = FRAMES / 2
  const means = counts.map((_, end) => sumOf(counts.slice(Math.max(0, end - ticks), end)) / ticks)
  const units = means.reduce((most, mean) => Math.max(most, mean))
  return { tick: means.indexOf(units), units }
}

async function framesAt(game: PageGame, browser: CDPSession, endTick: number): Promise<Figure[]> {
  await game.enterBattle(SETUP)
  await skipTo(game, endTick - (WARM_FRAMES + FRAMES) / 2)
  await game.page.evaluate(runFrames, WARM_FRAMES)
  await browser.send('HeapProfiler.startSampling', {
    samplingInterval: 4096,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  })
  await browser.send('Performance.enable', { timeDomain: 'threadTicks' })
  const before = await processorMs(browser)
  const { times, calls, uploads } = await game.page.evaluate(runFrames, FRAMES)
  const spent = (await processorMs(browser)) - before
  const { profile } = await browser.send('HeapProfiler.stopSampling')
  const sizeOf = ({ selfSize, children }: typeof profile.head): number =>
    selfSize + sumOf(children.map(sizeOf))
  return [
    { name: 'processor time there', value: spent / FRAMES, unit: 'ms a frame' },
    { name: 'a frame there', value: percentile(times, 0.5), unit: 'ms' },
    { name: 'a frame there, 95th percentile', value: percentile(times, 0.95), unit: 'ms' },
    { name: 'draw calls there', value: percentile(calls, 0.5), unit: 'a frame' },
    { name: 'draw calls there, at most', value: percentile(calls, 1), unit: 'a frame' },
    { name: 'textures uploaded there', value: (60 * uploads) / FRAMES, unit: 'a second' },
    { name: 'allocated there', value: sizeOf(profile.head) / 1024 / FRAMES, unit: 'KB a frame' },
  ]
}

/** That the page's own thread has had: what else the machine does adds nothing to it. */
async function processorMs(browser: CDPSession): Promise<number> {
  const { metrics } = await browser.send('Performance.getMetrics')
  return 1000 * metrics.find(({ name }) => name === 'ThreadTime')!.value
}

/** Over ten battles, after two that fill the pools. Each is drawn now and then on its way. */
async function heapGrowth(game: PageGame, browser: CDPSession): Promise<number> {
  const used: number[] = []
  for (let battle = 0; battle < 2 + BATTLES; battle++) {
    await game.enterBattle(SETUP)
    await skipTo(game, 3000)
    await game.inBattle(({ outside }) => outside.goHome())
    await game.see('pvpModerl')
    await browser.send('HeapProfiler.collectGarbage')
    used.push((await browser.send('Runtime.getHeapUsage')).usedSize)
  }
  return (used.at(-1)! - used[1]) / BATTLES / 1024
}

export const skipTo = (game: PageGame, tick: number) =>
  game.inBattle(
    async ({ BattleLoop }, [goal, perDrawing]) => {
      const loop = BattleLoop.getInstance()
      while (loop.ticks < goal) {
        loop.tick()
        if (loop.ticks % perDrawing === 0) await new Promise(requestAnimationFrame)
      }
    },
    [tick, TICKS_PER_DRAWING],
  )

/** Runs in the page. Its clocks advance by a sixtieth of a second with each frame, however slowly that is drawn. */
export async function runFrames(count: number) {
  const gl = WebGL2RenderingContext.prototype as unknown as Record<string, (...given: unknown[]) => void>
  const real = { gl: {} as typeof gl, request: requestAnimationFrame.bind(window), date: Date.now }
  const measured = { times: [] as number[], calls: [] as number[], uploads: 0 }
  let calls = 0
  for (const name of ['drawElements', 'drawArrays', 'texImage2D', 'texSubImage2D']) {
    real.gl[name] = gl[name]
    gl[name] = function (this: unknown, ...given) {
      if (name.startsWith('draw')) calls++
      else measured.uploads++
      real.gl[name].apply(this, given)
    }
  }
  const exact = Performance.prototype.now.bind(performance)
  const [start, date] = [performance.now(), Date.now()]
  let passed = 0
  performance.now = () => start + passed
  Date.now = () => date + Math.round(passed)
  await new Promise<void>(done => {
    window.requestAnimationFrame = frame =>
      real.request(time => {
        passed += 1000 / 60
        calls = 0
        const before = exact()
        frame(time)
        measured.times.push(exact() - before)
        if (measured.calls.push(calls) === count) done()
      })
  })
  Object.assign(gl, real.gl)
  window.requestAnimationFrame = real.request
  // Time goes on from where it stands.
  const [ahead, dateAhead] = [performance.now() - exact(), Date.now() - real.date()]
  performance.now = () => exact() + ahead
  Date.now = () => real.date() + dateAhead
  return measured
}

export const percentile = (values: readonly number[], share: number): number =>
  values.toSorted((a, b) => a - b)[Math.round((values.length - 1) * share)]
