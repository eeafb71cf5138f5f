import sharp, { type Sharp } from 'sharp'
import { placeOnSheet } from './measures'
import type { Pixels } from './render'

/** Equal frames side by side, as a file of few colours. */
export function sheetOf(frames: readonly Pixels[], columns: number): Sharp {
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
    .png({ palette: true })
}
