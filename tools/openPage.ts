import { type Browser, chromium, type Page } from 'playwright-core'
import { createServer } from 'vite'
import { CHROMIUM } from './machine'

/** Draws by the processor, so that it needs no graphics card and comes out alike everywhere. */
const SOFTWARE_WEBGL = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist']

export interface OpenPage {
  page: Page
  close(): Promise<void>
}

/** Opens one of the project's own small pages from its sources in Chromium. An error on the page is thrown by `close`. */
export async function openPage(path: string, width = 640, height = 1136): Promise<OpenPage> {
  const server = await createServer({
    cacheDir: `node_modules/.vite/${path.replaceAll('/', '_')}`,
    server: { port: 0, watch: null, hmr: false, ws: false },
    logLevel: 'error',
  })
  let browser: Browser | undefined
  const errors: Error[] = []
  const close = async (): Promise<void> => {
    await browser?.close()
    await server.close()
    if (errors.length) throw errors[0]
  }
  try {
    await server.listen()
    browser = await chromium.launch({ executablePath: CHROMIUM, args: SOFTWARE_WEBGL })
    const page = await browser.newPage({ viewport: { width, height } })
    page.on('pageerror', error => errors.push(error))
    await page.goto(server.resolvedUrls!.local[0] + path)
    return { page, close }
  } catch (error) {
    await close().catch(() => {})
    throw error
  }
}
