import { mkdir } from 'node:fs/promises'
import { dirname } from 'node:path'
import sharp from 'sharp'
import type { Picture } from '../views/vocabulary'
import { render } from './render'

/** Draws a picture to a file. Large ones without holes are small as ".jpg". */
export async function pictureFile(picture: Picture, file: string): Promise<void> {
  const { data, width, height } = await render(picture)
  const image = sharp(data, { raw: { width, height, channels: 4 } })
  await mkdir(dirname(file), { recursive: true })
  await (file.endsWith('.jpg') ? image.jpeg({ quality: 82, mozjpeg: true }) : image.png()).toFile(file)
}
