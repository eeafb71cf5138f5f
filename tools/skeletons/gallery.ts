import { mkdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { skeletons } from '../../content/skeletons/all'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { buildContent, CONTENT } from '../content'
import { openPage } from '../page/open'

const BUILT = join(CONTENT, 'resource/bone')
/** Moments of each animation. */
const FRAMES = 12
/** Pixels for each of them. */
const CELL = 130

/** Draws every animation as a film strip, a sheet for each skeleton whose name has `part` in it. */
export async function drawSkeletons(sheets: string, part: string): Promise<void> {
  await buildContent()
  await mkdir(sheets, { recursive: true })
  const { page, close } = await openPage('tools/skeletons/strips.ts')
  await page.waitForFunction('window.drawStrip')
  for (const name of Object.keys(skeletons).filter(one => one.includes(part))) {
    const file: SkeletonFile = JSON.parse(await readFile(join(BUILT, `${name}.json`), 'utf8'))
    const picture = `data:image/png;base64,${await readFile(join(BUILT, `${name}.png`), 'base64')}`
    await page.setViewportSize({ width: FRAMES * CELL, height: Object.keys(file.animations).length * CELL })
    await page.evaluate(strip => window.drawStrip(strip), { file, picture, frames: FRAMES, cell: CELL })
    const path = join(sheets, `skeleton-${name}.png`)
    await page.screenshot({ path })
    console.log(path)
  }
  await close()
}
