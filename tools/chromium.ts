import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { CHROMIUM } from './machine'

/** Draws by the processor, so that it needs no graphics card and comes out alike everywhere. */
const SOFTWARE_WEBGL = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist']

/** Only ends what hangs: on a busy machine a page may need minutes for what else takes a moment. */
const PATIENCE_MS = 600_000

export const openChromium = (): Promise<Browser> =>
  chromium.launch({ executablePath: CHROMIUM, args: SOFTWARE_WEBGL, timeout: PATIENCE_MS })

/** With `SLOW=4` in the environment it runs at a quarter of its speed, as on a busy machine. */
export async function openTab(browser: Browser, options?: BrowserContextOptions): Promise<Page> {
  const page = await browser.newPage(options)
  page.setDefaultTimeout(PATIENCE_MS)
  const { SLOW } = process.env
  const session = SLOW && (await page.context().newCDPSession(page))
  if (session) await session.send('Emulation.setCPUThrottlingRate', { rate: Number(SLOW) })
  return page
}
