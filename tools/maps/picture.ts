import { join } from 'node:path'
import sharp from 'sharp'
import { QUICK, render } from '../atlas/render'
import { writeWhole } from '../building/cache'
import { rememberedBy } from '../building/remembered'
import type { MapPicture } from './map'

const remembered = rememberedBy('tools/maps/picture.ts')

/** Draws one picture of a map to its file. */
export async function writeMapPicture(
  { file, width, height, density, draw }: MapPicture,
  outFolder: string,
): Promise<void> {
  const picture = await draw()
  if (picture.width !== width || picture.height !== height)
    throw new Error(`${file} is drawn ${picture.width} x ${picture.height}, not ${width} x ${height}`)
  const isJpeg = file.endsWith('.jpg')
  const bytes = await remembered([picture.svg, density, isJpeg], async () => {
    const { data, ...size } = await render(picture, density)
    const image = sharp(data, { raw: { ...size, channels: 4 } })
    // Pictures without holes are small this way.
    return (isJpeg ? image.jpeg({ quality: 85, mozjpeg: true }) : image.png(QUICK)).toBuffer()
  })
  await writeWhole(join(outFolder, file), bytes)
}
