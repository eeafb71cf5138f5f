import { clock } from '@/engine/clock'

/** In degrees, clockwise from the top. */
export type Sector = readonly [min: number, max: number]

/** The first lies around the top. One degree between neighbours belongs to neither. */
export function sectorsOf(widths: readonly number[]): Sector[] {
  let end = widths[0] / 2 - 1
  return widths.map((width, at) => {
    if (!at) return [-end, end]
    end += width
    return [end - width + 1, end]
  })
}

/** Anywhere in the sector, clear of its edges. */
export function stopAngleIn([min, max]: Sector, margin: number): number {
  const [low, high] = [min + margin, max - margin]
  return low + Math.floor(clock.random() * (high + 1 - low))
}
