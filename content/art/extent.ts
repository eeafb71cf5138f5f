import { createRequire } from 'node:module'
import { picture } from './svg'

export interface Extent {
  x: number
  y: number
  width: number
  height: number
}

/** The box around the shapes of a drawing. What measures it is loaded at the first use: tables import this and draw nothing. */
export function extentOf(drawing: string): Extent {
  const { Resvg }: typeof import('@resvg/resvg-js') = createRequire(import.meta.url)('@resvg/resvg-js')
  const box = new Resvg(picture('', 1, 1, drawing).svg, { font: { loadSystemFonts: false } }).getBBox()
  if (!box) throw new Error('A drawing is empty.')
  const { x, y, width, height } = box
  return { x, y, width, height }
}
