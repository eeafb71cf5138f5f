import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp, { type Sharp } from 'sharp'
import { films, pictures } from '../content/load/files'
import type { TexturePart } from '../src/engine/Texture'
import { placeOnSheet, SCALE } from './atlas/measures'
import { type Pixels, render } from './atlas/render'
import { sheetOf } from './atlas/sheet'

/** Columns of a film's sheet, narrow enough for every graphics chip. */
const COLUMNS = 3
/** On a phone's line each 18 KB of them cost a tenth of a second before anything can be tapped. */
const SMALL_PNG = { palette: true, quality: 90, effort: 7 } as const
const SMALL_JPEG = { quality: 76, mozjpeg: true } as const

/** Draws the loading screen's pictures and films. */
export async function buildLoading(folder: string): Promise<void> {
  await mkdir(folder, { recursive: true })
  await Promise.all([
    ...Object.entries(pictures).map(async ([name, draw]) => {
      const { data, width, height } = await render(draw())
      await writeSmall(sharp(data, { raw: { width, height, channels: 4 } }), join(folder, name))
    }),
    ...Object.entries(films).map(async ([name, film]) => {
      const frames = film.frames()
      const names = frames.map((_, i) => film.prefix + String(i).padStart(4, '0'))
      await writeSmall(sharp(await sheetOf(frames, COLUMNS)), join(folder, `${name}.png`))
      await writeFile(join(folder, `${name}.atlas`), JSON.stringify(partsOf(names, await render(frames[0]))))
    }),
  ])
  // What the page itself shows until then: small, so that it is there at once.
  await sharp(join(folder, 'h5-31111333.jpg'))
    .resize(640)
    .jpeg({ quality: 72, mozjpeg: true })
    .toFile(join(folder, 'first.jpg'))
}

async function writeSmall(image: Sharp, file: string): Promise<void> {
  await (file.endsWith('.jpg') ? image.jpeg(SMALL_JPEG) : image.png(SMALL_PNG)).toFile(file)
}

const partsOf = (names: readonly string[], frame: Pixels): Record<string, TexturePart> =>
  Object.fromEntries(
    names.map((name, i) => {
      const { left: x, top: y } = placeOnSheet(i, COLUMNS, frame)
      return [name, { x, y, width: frame.width, height: frame.height, scale: SCALE }]
    }),
  )
