import type { Browser, Page } from 'playwright-core'
import { createServer } from 'vite'
import { openBrowser, openTab } from './browser'
import { canvasPage, canvasPages } from './canvasPage'

export interface OpenPage {
  page: Page
  close(): Promise<void>
}

/** Runs a script of the project on a page with a canvas, in Chromium. An error on the page is thrown by `close`. */
export async function openPage(script: string, width = 640, height = 1136): Promise<OpenPage> {
  const server = await createServer({
    cacheDir: `node_modules/.vite/${script.replaceAll('/', '_')}`,
    plugins: [canvasPages],
    server: { port: 0, watch: null, hmr: false, ws: false },
    optimizeDeps: { entries: [script] },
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
    browser = await openBrowser()
    const page = await openTab(browser, { viewport: { width, height }, locale: 'zh-CN' })
    page.on('pageerror', error => errors.push(error))
    await page.goto(server.resolvedUrls!.local[0] + canvasPage(script))
    return { page, close }
  } catch (error) {
    await close().catch(() => {})
    throw error
  }
}
