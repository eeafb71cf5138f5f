import { mkdtempSync } from 'node:fs'
import { rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join, relative } from 'node:path'
import type { Browser, Page } from 'playwright-core'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import type * as BattleScript from '@/modules/battle/battleScript'
import { type WordKey, words } from '../../content/words'
import type { RunningServer } from '../../server/server'
import { filesIn } from '../../tools/building/cache'
import { CONTENT } from '../../tools/building/jobs'
import { hostScript } from '../../tools/hosts/hostScript'
import type { HostName } from '../../tools/hosts/simulateHost'
import { openBrowser, openTab } from '../../tools/page/browser'
import { buildPage } from '../../tools/page/build'
import { type Look, lookAt } from './lookAt'
import { Player } from './Player'
import { testServer } from './testServer'

const LOCALES = { ch: 'zh-CN', en: 'en-US' }
type Language = keyof typeof LOCALES

/** What the page opens where a player writes. */
const FIELD = 'input, textarea'

/** The built page in Chromium, with a server of its own. */
export class PageGame extends Player {
  /** In a page time is real, and on a busy machine little happens in it. */
  protected override readonly patienceMs = 90_000

  constructor(
    readonly page: Page,
    private readonly browser: Browser,
    server: RunningServer,
    private readonly home: string,
    /** Of the built page. */
    private readonly folder: string,
    readonly language: Language,
    lost?: readonly string[],
  ) {
    super(server, lost)
  }

  async open(): Promise<void> {
    const { address } = this.server
    const nameOf = (url: URL): string => decodeURI(url.href.slice(address.length))
    // Without their published names, files come by their own.
    const isLost = (url: URL): boolean =>
      /^resource\/dynamic\//.test(nameOf(url)) || this.lost.has(nameOf(url))
    if (this.lost.size) await this.page.route(isLost, route => route.fulfill({ status: 404 }))
    await this.page.goto(address, { waitUntil: 'commit' })
    await this.moment('window.stage')
  }

  /** A second player's page on the same server, as in a private window. Stopping this game ends both. */
  async openAnother(prepare?: (page: Page) => Promise<unknown>): Promise<PageGame> {
    const { browser, server, home, folder, language } = this
    const page = await openTab(browser, { viewport: this.page.viewportSize(), locale: LOCALES[language] })
    await prepare?.(page)
    const other = new PageGame(page, browser, server, home, folder, language)
    other.company = this.company
    this.company.push(other)
    await other.open()
    return other
  }

  /** Waits until an expression holds on the page. Gives the milliseconds since navigation. */
  moment(holds: string): Promise<number> {
    // Playwright's own way of waiting makes code from a text, which the page forbids.
    return this.page.evaluate(
      `new Promise(done => {
        const look = () => (${holds}) ? done(performance.now()) : requestAnimationFrame(look)
        look()
      })`,
    )
  }

  wait(ms: number): Promise<void> {
    return this.page.waitForTimeout(ms)
  }

  /** A word as this page shows it, to see or tap a thing by. */
  word(key: WordKey): string {
    return words[key][this.language]
  }

  /**
   * Waits until a thing has come to rest: a dialog takes no tap while it springs up, and a moving list puts a neighbour
   * there.
   */
  async standsStill(name: string): Promise<void> {
    let before = ''
    for (let tries = 0; tries < 30; tries++) {
      // On a busy machine it may wait long for its next frame.
      while (await this.look('isSpringing', name)) await this.wait(50)
      const place = String(await this.glimpse(name))
      if (place === before) return
      before = place
      await this.wait(50)
    }
  }

  override async scroll(list: string, by: number): Promise<void> {
    await this.standsStill(list)
    await super.scroll(list, by)
  }

  override async tap(thing: Parameters<Player['tap']>[0]): Promise<void> {
    if (typeof thing === 'string' && thing.startsWith('entrance_')) {
      await this.findEntrance(thing)
      await this.standsStill(thing)
      // Events that have just begun may have pushed it below the list's edge.
      await this.findEntrance(thing)
    }
    const place = await this.placeOf(thing)
    await (typeof thing === 'string' ? this.tapIfThere(thing) : this.press(...place))
  }

  override async tapIfThere(name: string): Promise<boolean> {
    await this.standsStill(name)
    return super.tapIfThere(name)
  }

  async enterBattle(setup: BattleSetup): Promise<void> {
    await this.inBattle((battle, given) => battle.enterGame(given), setup)
    await this.see('ViewPveContainer')
    await this.seeNo('ViewGameSubloading')
  }

  async inBattle<Given, Answer>(
    use: (battle: typeof BattleScript, given: Given) => Answer,
    given?: Given,
  ): Promise<Answer> {
    const script = (await filesIn(this.folder)).find(file => /battleScript[^/]*\.js$/.test(file))!
    const address = this.server.address + relative(this.folder, script)
    return this.page.evaluate(
      `import('${address}').then(battle => (${use})(battle, ${JSON.stringify(given)}))`,
    )
  }

  async stop(): Promise<void> {
    await this.browser.close()
    await this.server.stop()
    await rm(this.home, { recursive: true })
  }

  protected look<K extends keyof Look>(
    question: K,
    ...about: Parameters<Look[K]>
  ): Promise<ReturnType<Look[K]>> {
    return this.page.evaluate(`(${lookAt})(window.stage).${question}(...${JSON.stringify(about)})`)
  }

  /** A tap may fall on what still covers the field. Then nothing opens to write in, and it is tapped again. */
  override async write(name: string, text: string): Promise<void> {
    const opened = () => this.page.waitForSelector(FIELD, { timeout: 3000 }).catch(() => undefined)
    await this.until(`field ${name}`, async () => {
      await this.tapIfThere(name)
      return opened()
    })
    await this.type(text)
  }

  protected async type(text: string): Promise<void> {
    await this.page.locator(FIELD).fill(text)
    await this.page.keyboard.press('Enter')
  }

  protected async touch(how: 'down' | 'move' | 'up', x: number, y: number): Promise<void> {
    const scale: number = await this.page.evaluate('window.stage.pageScale')
    await this.page.mouse.move(x * scale, y * scale)
    if (how !== 'move') await this.page.mouse[how]()
  }

  protected async takeTime(): Promise<void> {
    await this.page.evaluate('window.stage.pointer.forgetTap()')
  }

  protected async press(x: number, y: number): Promise<void> {
    const scale: number = await this.page.evaluate('window.stage.pageScale')
    await this.page.mouse.click(x * scale, y * scale)
  }
}

/** Opens the game's page as a phone would. */
export async function startPage(
  lost?: readonly string[],
  language: Language = 'ch',
  host?: HostName,
): Promise<PageGame> {
  const home = mkdtempSync(join(tmpdir(), 'page-'))
  const folders = [await buildPage(), CONTENT]
  const server = await testServer(home, folders)
  const browser = await openBrowser()
  const page = await openTab(browser, { viewport: { width: 640, height: 1136 }, locale: LOCALES[language] })
  const game = new PageGame(page, browser, server, home, folders[0], language, lost)
  // A host doesn't go by the browser's language.
  const chosen = `localStorage.LANGUE_STORAGE_KEY_TESSIK = ${language === 'en' ? 1 : 0};`
  if (host) await page.addInitScript(chosen + (await hostScript(host)))
  await game.open()
  return game
}
