import { openPage } from '../page/open'

declare const window: any

const FIGURES = 300

/** What a frame costs when so many figures of twelve pictures each move on the stage. */
export async function bench(): Promise<{ name: string; value: number; unit: string }[]> {
  const { page, close } = await openPage('tests/browser/skeletons.ts')
  await page.waitForFunction('window.crowd')
  const value = await page.evaluate(count => window.crowd(count), FIGURES)
  await close()
  return [{ name: `${FIGURES} moving skeletons`, value, unit: 'ms a frame' }]
}
