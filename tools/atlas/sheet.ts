import sharp, { type Sharp } from 'sharp'
import type { Pixels } from './render'

type Size = Pick<Pixels, 'width' | 'height'>

/** Where a frame stands on a sheet of equal ones. */
export const placeOnSheet = (index: number, columns: number, { width, height }: Size) => ({
  left: (index % columns) * width,
  top: Math.floor(index / columns) * height,
})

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
