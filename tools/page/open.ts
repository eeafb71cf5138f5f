import type { Browser, Page } from 'playwright-core'
import { createServer } from 'vite'
import { openBrowser, openTab } from './browser'
import { canvasPage, canvasPages } from './canvasPage'

export interface OpenPage {
  page: Page
  close(): Promise<void>
}

/** Runs a script of the project on a page with a canvas, in Chromium. */
export async function openPage(script: string, width = 640, height = 1136): Promise<OpenPage> {
  const server = await createServer({
    cacheDir: `node_modules/.vite/${script.replaceAll('/', '_')}`,
    plugins: [canvasPages],
    server: { port: 0, watch: null, hmr: false, ws: false },
    optimizeDeps: { entries: [script] },
    logLevel: 'error',
  })
  let browser: Browser | undefined
  const close = async (): Promise<void> => {
    await browser?.close()
    await server.close()
  }
  try {
    await server.listen()
    browser = await openBrowser()
    const page = await openTab(browser, { viewport: { width, height }, locale: 'zh-CN' })
    await page.goto(server.resolvedUrls!.local[0] + canvasPage(script))
    return { page, close }
  } catch (error) {
    await close().catch(() => {})
    throw error
  }
}
