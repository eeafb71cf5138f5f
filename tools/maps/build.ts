import { mkdir } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import sharp from 'sharp'
import { render } from '../atlas/render'
import { picturesOf } from './document'
import { maps } from './entries'
import type { MapPicture } from './map'

/** Draws the pictures of all maps. */
export async function buildMaps(outFolder: string): Promise<void> {
  await Promise.all(
    Object.values(maps)
      .flatMap(picturesOf)
      .map(one => write(one, outFolder)),
  )
}

async function write({ file, width, height, density, draw }: MapPicture, outFolder: string): Promise<void> {
  const picture = await draw()
  if (picture.width !== width || picture.height !== height)
    throw new Error(`${file} is drawn ${picture.width} x ${picture.height}, not ${width} x ${height}`)
  const { data, ...size } = await render(picture)
  const image = sharp(data, { raw: { ...size, channels: 4 } }).resize(width * density, height * density)
  const path = join(outFolder, file)
  await mkdir(dirname(path), { recursive: true })
  // Pictures without holes are small this way.
  await (file.endsWith('.jpg')
    ? image.jpeg({ quality: 85, mozjpeg: true })
    : image.png({ palette: true })
  ).toFile(path)
}
