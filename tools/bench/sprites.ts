import { openPage } from '../openPage'

declare const window: any

/** What engine and kit add to the renderer's own work for 500 moving sprites; no more than the bare renderer is wanted. */
export async function bench(): Promise<{ name: string; value: number; unit: string }[]> {
  // A small window: what counts is the script's work, and the processor draws the pixels too.
  const { page, close } = await openPage('tests/browser/many.ts', 64, 114)
  await page.waitForFunction('window.compare')
  const { kit, bare } = await page.evaluate(() => window.compare())
  await close()
  return [
    { name: '500 moving sprites', value: kit, unit: 'ms a frame' },
    { name: '500 moving sprites against the bare renderer', value: kit / bare, unit: 'times' },
  ]
}
