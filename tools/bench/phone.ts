import type { CDPSession, Page } from 'playwright-core'
import { Duelist } from '../../tests/play/Duelist'
import { type PageGame, startPage } from '../../tests/play/startPage'
import type { Figure } from '../bench'
import { findHeight, percentile, runFrames, SETUP, skipTo } from './field'

/** A processor that is so many times slower, on a 3G line. */
const SLOWER = 4
const LINE = {
  latency: 560,
  downloadThroughput: 1_440_000 / 8,
  uploadThroughput: 675_000 / 8,
  offline: false,
}

const CHOOSES_NAME_MS = 6000
const SEES_STORY_MS = 15_000
/** Nobody taps before they have looked at home. */
const LOOKS_AROUND_MS = 3000

/** In which the browser compiles what runs in every frame. */
const WARM_FRAMES = 300
const FRAMES = 600

/**
 * What a player on a cheap phone waits for. Wanted: the title in 5 s, and home in 4; home in 3 s on later visits; the ways to
 * battle at once; the first battle in 4 s; for newcomers the name page and the story in 2 s, and the first lesson in 3, or in 6
 * if they skip the story; half of a crowded battle's frames within 5 ms, 99 of 100 within 16; and home opens in a frame of 300 ms.
 */
export async function bench(): Promise<Figure[]> {
  const height = findHeight()
  const first = await startPage()
  // One processor draws for all pages.
  await first.page.goto('about:blank')
  const phone = new Phone()
  let game!: PageGame
  const atHome = async (): Promise<void> => {
    await game.seeNo('opening')
    await game.seeNo('ViewGameSubloading')
  }
  try {
    const title = await phone.wait('first visit: title', async () => {
      game = await first.openAnother(page => phone.takeHold(page))
      await game.see('btn_begin')
    })
    await game.tap('btn_begin')
    await game.see('btn_create')
    await game.wait(CHOOSES_NAME_MS)
    await game.tap('btn_create')
    const home = await phone.wait('first visit: home, once there is a name', atHome)
    const opening = await game.page.evaluate(() => Math.max(...(window as unknown as Timed).frameTimes))
    const later = await phone.wait('later visits: home', async () => {
      await game.open()
      await game.see('opening')
      await atHome()
    })
    await game.wait(LOOKS_AROUND_MS)
    await game.tap('panel_userInfo')
    const page = await phone.wait('first tap on the profile', () => game.see('ViewRoleInfo'))
    await game.taps('ViewRoleInfo > btn_close')
    await game.tap('pvpModerl')
    const ways = await phone.wait('first tap on "Battle"', () => game.see('ViewSelectMatch'))
    await new Duelist(game).confirm('ViewSelectMatch', 'btn_quick')
    await game.see('ViewGameSubloading')
    const battle = await phone.wait('first battle', () => game.seeNo('ViewGameSubloading'))
    const frames = await crowdedFrames(game, phone, height.tick)
    await game.page.close()
    return [
      ...[title, home, later, page, ways, battle].flat(),
      { name: 'longest frame on the way home', value: opening, unit: 'ms' },
      ...frames,
      ...(await firstMinute(first, SEES_STORY_MS)),
      ...(await firstMinute(first, 0)),
    ]
  } finally {
    await first.stop()
  }
}

/** Of a newcomer, from the title on. */
async function firstMinute(first: PageGame, storyMs: number): Promise<Figure[]> {
  const phone = new Phone()
  first.server.game.hasTutorial = true
  const game = await first.openAnother(page => phone.takeHold(page))
  await game.see('btn_begin')
  const naming = await phone.wait('newcomer: name page', async () => {
    await game.tap('btn_begin')
    await game.see('btn_create')
  })
  await game.wait(CHOOSES_NAME_MS)
  const story = await phone.wait('newcomer: story', async () => {
    await game.tap('btn_create')
    await game.see('ViewOpeningShow')
  })
  await game.wait(storyMs)
  const lesson = await phone.wait(`newcomer: first lesson after ${storyMs / 1000} s of story`, async () => {
    await game.tap('txt_skip')
    await game.see('random_dice_me')
    await game.seeNo('ViewGameSubloading')
  })
  await game.page.close()
  return storyMs ? [naming, story, lesson].flat() : lesson
}

interface Timed {
  frameTimes: number[]
}

/** Makes a page as slow as a cheap phone; says how long its player waits, and how much comes over the line meanwhile. */
class Phone {
  private browser!: CDPSession
  private bytes = 0

  async takeHold(page: Page): Promise<void> {
    this.browser = await page.context().newCDPSession(page)
    this.browser.on('Network.loadingFinished', ({ encodedDataLength }) => {
      this.bytes += encodedDataLength
    })
    await page.addInitScript(timeFrames)
    await this.resize(640, 1136)
    await this.browser.send('Network.enable')
    await this.browser.send('Network.emulateNetworkConditions', LINE)
    await this.slowDown()
  }

  /** In pixels, of which a phone has several for each point: large ones would cost it some work. */
  async resize(width: number, height: number): Promise<void> {
    const points = { width: width / 2, height: height / 2, deviceScaleFactor: 2 }
    await this.browser.send('Emulation.setDeviceMetricsOverride', { ...points, mobile: false })
  }

  async slowDown(rate = SLOWER): Promise<void> {
    await this.browser.send('Emulation.setCPUThrottlingRate', { rate })
  }

  async wait(name: string, until: () => Promise<unknown>): Promise<Figure[]> {
    const began = performance.now()
    this.bytes = 0
    await until()
    return [
      { name, value: (performance.now() - began) / 1000, unit: 's' },
      { name: `${name}, over the line`, value: this.bytes / 1024, unit: 'KB' },
    ]
  }
}

async function crowdedFrames(game: PageGame, phone: Phone, endTick: number): Promise<Figure[]> {
  await phone.slowDown(1)
  await game.enterBattle(SETUP)
  // What counts is the scripts' work, and the processor draws the pixels too.
  await phone.resize(160, 284)
  await skipTo(game, endTick - (WARM_FRAMES + FRAMES) / 2)
  await phone.slowDown()
  await game.page.evaluate(runFrames, WARM_FRAMES)
  const { times } = await game.page.evaluate(runFrames, FRAMES)
  return [50, 95, 99].map(share => ({
    name: `frame of a crowded battle, ${share}th percentile`,
    value: percentile(times, share / 100),
    unit: 'ms',
  }))
}

/** Runs in the page, before its scripts: keeps what the scripts of each frame take. On a phone nobody reads the log. */
function timeFrames(): void {
  const frameTimes: number[] = []
  Object.assign(window, { frameTimes, m_log_on_off: false })
  const request = window.requestAnimationFrame.bind(window)
  window.requestAnimationFrame = frame =>
    request(time => {
      const before = performance.now()
      frame(time)
      frameTimes.push(performance.now() - before)
    })
}
