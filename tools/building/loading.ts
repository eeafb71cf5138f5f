import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp, { type Sharp } from 'sharp'
import { films, pictures } from '../../content/load/files'
import { opening } from '../../content/load/opening'
import type { TexturePart } from '../../src/engine/Texture'
import { placeOnSheet, SCALE } from '../atlas/measures'
import { type Pixels, render } from '../atlas/render'
import { sheetOf } from '../atlas/sheet'

/** Columns of a film's sheet, narrow enough for every graphics chip. */
const COLUMNS = 3
/** Pixels of the large scenes for each point: as many as phones have. The screen is to have them quickly. */
const SCENE_SCALE = 1.5
/** On a phone's line each 18 KB of them cost a tenth of a second before anything can be tapped. */
const SMALL = {
  colours: { palette: true, quality: 90, effort: 7, dither: 0 },
  plain: { lossless: true, effort: 6 },
  scene: { quality: 50, effort: 6, smartSubsample: true },
} as const

/**
 * Draws the loading screen's pictures and films. All are WebP, which takes less, though their names end in "jpg" or "png": hosts
 * know the files by these names, and browsers go by what is inside.
 */
export async function buildLoading(folder: string): Promise<void> {
  await mkdir(folder, { recursive: true })
  await Promise.all([
    ...Object.entries(pictures).map(async ([name, draw]) => {
      const isScene = name.endsWith('.jpg')
      const picture = imageOf(await render(draw(), isScene ? SCENE_SCALE : SCALE))
      const bytes = isScene ? picture.webp(SMALL.scene).toBuffer() : plain(picture)
      await writeFile(join(folder, name), await bytes)
    }),
    ...Object.entries(films).map(async ([name, film]) => {
      const frames = film.frames()
      const names = frames.map((_, i) => film.prefix + String(i).padStart(4, '0'))
      await writeFile(join(folder, `${name}.png`), await plain(sharp(await sheetOf(frames, COLUMNS))))
      await writeFile(join(folder, `${name}.atlas`), JSON.stringify(partsOf(names, await render(frames[0]))))
    }),
  ])
  // What the page itself shows until then, before it knows the player's language: small, so that it is there at once.
  await imageOf(await render(opening(), 1))
    .webp(SMALL.scene)
    .toFile(join(folder, 'first.webp'))
}

/** With few colours, and no loss besides. */
const plain = async (picture: Sharp): Promise<Buffer> =>
  sharp(await picture.png(SMALL.colours).toBuffer())
    .webp(SMALL.plain)
    .toBuffer()

const imageOf = ({ data, width, height }: Pixels): Sharp =>
  sharp(data, { raw: { width, height, channels: 4 } })

const partsOf = (names: readonly string[], frame: Pixels): Record<string, TexturePart> =>
  Object.fromEntries(
    names.map((name, i) => {
      const { left: x, top: y } = placeOnSheet(i, COLUMNS, frame)
      return [name, { x, y, width: frame.width, height: frame.height, scale: SCALE }]
    }),
  )
