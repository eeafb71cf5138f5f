import sharp from 'sharp'
import { writeWhole } from '../building/cache'
import { rememberedBy } from '../building/remembered'
import type { Picture } from '../views/vocabulary'
import { SCALE } from './measures'
import { QUICK, render } from './render'

const remembered = rememberedBy('tools/atlas/pictureFile.ts')

/** Draws a picture to a file. Large ones without holes are small as ".jpg". */
export async function pictureFile(picture: Picture, file: string, scale = SCALE): Promise<void> {
  const isJpeg = file.endsWith('.jpg')
  const bytes = await remembered([picture.svg, isJpeg, scale], async () => {
    const { data, width, height } = await render(picture, scale)
    const image = sharp(data, { raw: { width, height, channels: 4 } })
    return (isJpeg ? image.jpeg({ quality: 82, mozjpeg: true }) : image.png(QUICK)).toBuffer()
  })
  await writeWhole(file, bytes)
}
