import { type Browser, type BrowserContextOptions, chromium, firefox, type Page } from 'playwright-core'
import { CHROMIUM } from './machine'

/** Draws by the processor, so that it needs no graphics card and comes out alike everywhere. */
const SOFTWARE_WEBGL = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist']

/** Only ends what hangs: on a busy machine a page may need minutes for what else takes a moment. */
const PATIENCE_MS = 600_000

/** Chromium, or the Firefox whose path the environment gives as `FIREFOX`. */
export const openBrowser = (): Promise<Browser> => {
  const { FIREFOX } = process.env
  return FIREFOX
    ? openFirefox(FIREFOX)
    : chromium.launch({ executablePath: CHROMIUM, args: SOFTWARE_WEBGL, timeout: PATIENCE_MS })
}

/**
 * What goes wrong on the page is told on this side too. With `SLOW=4` in the environment it runs at a quarter of its speed, as on
 * a busy machine.
 */
export async function openTab(browser: Browser, options?: BrowserContextOptions): Promise<Page> {
  const page = await browser.newPage(options)
  page.on('pageerror', error => console.error(error))
  printErrors(page)
  page.setDefaultTimeout(PATIENCE_MS)
  const { SLOW } = process.env
  const session = SLOW && (await page.context().newCDPSession(page))
  if (session) await session.send('Emulation.setCPUThrottlingRate', { rate: Number(SLOW) })
  return page
}

/** Those that its scripts report. */
export const printErrors = (page: Page): unknown =>
  page.on('console', message => {
    if (message.type() === 'error') console.error(message.text())
  })

async function openFirefox(executablePath: string): Promise<Browser> {
  const browser = await firefox.launch({
    executablePath,
    channel: 'moz-firefox',
    // It has no WebGL without a display.
    headless: false,
    firefoxUserPrefs: { 'webgl.force-enabled': true },
    timeout: PATIENCE_MS,
  })
  letColoursBe(browser)
  return browser
}

/** Every new page is told which colour scheme to prefer. Firefox may not know that order yet, and would refuse the page. */
function letColoursBe(browser: Browser): void {
  const { _connection: connection } = browser as unknown as { _connection: { toImpl(of: Browser): Inner } }
  const session = connection.toImpl(browser)._browserSession
  const send = session.send.bind(session)
  session.send = async (order, given) =>
    order === 'emulation.setMediaFeaturesOverride' ? undefined : send(order, given)
}

/** What the driver keeps to itself. */
interface Inner {
  _browserSession: { send(order: string, given: unknown): Promise<unknown> }
}
