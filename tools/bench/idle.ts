import type { Figure } from '../bench'
import { openPage } from '../page/open'

const MS = 5000

interface Allocations {
  selfSize: number
  children: Allocations[]
}

/** What a screen on which nothing moves allocates: the clock's numbers, and one drawing a second. */
export async function bench(): Promise<Figure[]> {
  const { page, close } = await openPage('tests/browser/views.ts')
  await page.waitForFunction('window.ready')
  // By then the browser has compiled what runs every frame.
  await page.waitForTimeout(MS)
  const browser = await page.context().newCDPSession(page)
  await browser.send('HeapProfiler.startSampling', {
    samplingInterval: 64,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  })
  await page.waitForTimeout(MS)
  const { profile } = await browser.send('HeapProfiler.stopSampling')
  await close()
  const sizeOf = ({ selfSize, children }: Allocations): number =>
    children.reduce((sum, child) => sum + sizeOf(child), selfSize)
  return [{ name: 'allocated by an idle screen', value: sizeOf(profile.head) / MS, unit: 'KB a second' }]
}
