import { createRequire } from 'node:module'
import type { BBox } from '@resvg/resvg-js'
import { picture } from './svg'

/** Around a drawing's shapes. What measures it is loaded at the first use, for tables import this and draw nothing. */
export function boxOf(drawing: string): BBox {
  const { Resvg }: typeof import('@resvg/resvg-js') = createRequire(import.meta.url)('@resvg/resvg-js')
  const box = new Resvg(picture('', 1, 1, drawing).svg, { font: { loadSystemFonts: false } }).getBBox()
  if (!box) throw new Error('A drawing is empty.')
  return box
}

/**
 * A drawing that stands in the middle of a square's lower edge, 0, 0, and fills the square, but is at most so many times as
 * large as it was.
 */
export function fitted(drawing: string, side: number, most: number): string {
  const box = boxOf(drawing)
  const scale = Math.min(most, side / box.width, side / box.height)
  const [x, y] = [-box.x - box.width / 2, -box.y - box.height]
  return `<g transform="scale(${scale}) translate(${x} ${y})">${drawing}</g>`
}
