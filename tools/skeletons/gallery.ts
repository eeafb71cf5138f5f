import { mkdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { skeletons } from '../../content/skeletons/all'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { openPage } from '../openPage'

/** Moments of each animation. */
const FRAMES = 12
/** Pixels for each of them. */
const CELL = 130

/** Draws the animations of the built skeletons as film strips, a sheet for each skeleton whose name has `part`. */
export async function drawSkeletons(built: string, sheets: string, part: string): Promise<void> {
  await mkdir(sheets, { recursive: true })
  const { page, close } = await openPage('tools/skeletons/strips.html')
  await page.waitForFunction('window.drawStrip')
  for (const name of Object.keys(skeletons).filter(one => one.includes(part))) {
    const file: SkeletonFile = JSON.parse(await readFile(join(built, `${name}.json`), 'utf8'))
    const picture = await readFile(join(built, `${name}.png`), 'base64')
    await page.setViewportSize({ width: FRAMES * CELL, height: Object.keys(file.animations).length * CELL })
    const strip = { file, picture: `data:image/png;base64,${picture}`, frames: FRAMES, cell: CELL }
    await page.evaluate(strip => window.drawStrip(strip), strip)
    const path = join(sheets, `skeleton-${name}.png`)
    await page.screenshot({ path })
    console.log(path)
  }
  await close()
}
