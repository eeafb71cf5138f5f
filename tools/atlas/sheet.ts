import sharp from 'sharp'
import { few } from '../building/few'
import { rememberedBy } from '../building/remembered'
import type { Picture } from '../views/vocabulary'
import { placeOnSheet } from './measures'
import { QUICK, render } from './render'

const remembered = rememberedBy('tools/atlas/sheet.ts')

/** Equal frames side by side, as a PNG file. */
export const sheetOf = (pictures: readonly Picture[], columns: number): Promise<Buffer> =>
  remembered([pictures, columns], async () => {
    const frames = await few(pictures, render)
    const [{ width, height }] = frames
    const rows = Math.ceil(frames.length / columns)
    return sharp({
      create: { width: width * columns, height: height * rows, channels: 4, background: '#0000' },
    })
      .composite(
        frames.map((frame, i) => ({
          input: Buffer.from(frame.data),
          raw: { width, height, channels: 4 as const },
          ...placeOnSheet(i, columns, frame),
        })),
      )
      .png(QUICK)
      .toBuffer()
  })
