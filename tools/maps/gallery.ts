import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import { buildContent } from '../content'
import { sheets } from '../effects/entries'
import { openPage } from '../page/open'
import { picturesOf } from './document'
import { maps } from './entries'

/** What `sheet.ts` offers. */
declare const window: any

const FOLDER = 'pictures/gallery'

/** Draws every map and all effects as players see them: `node tools/run.mjs tools/maps/gallery.ts`. */
await buildContent()
await mkdir(FOLDER, { recursive: true })
const { page, close } = await openPage('tools/maps/sheet.ts', 640, 1386)
await page.waitForFunction('window.ready')

async function draw(name: string, height: number, show: () => Promise<void>): Promise<void> {
  await show()
  // The next frame draws it, the one after shows it.
  await page.evaluate(() => new Promise(done => setTimeout(done, 200)))
  const path = join(FOLDER, `${name}.png`)
  await page.screenshot({ path, clip: { x: 0, y: 0, width: 640, height } })
  console.log(path)
}

for (const [name, map] of Object.entries(maps)) {
  const files = picturesOf(map).map(one => one.file)
  await draw(`map-${name}`, map.rows * map.tileHeight, () =>
    page.evaluate(args => window.showMap(...args), [name, files] as const),
  )
}
for (const [name, { effects }] of Object.entries(sheets))
  await draw(`effects-${name}`, Object.keys(effects).length * 64, () =>
    page.evaluate(one => window.showEffects(one), name),
  )
await close()
