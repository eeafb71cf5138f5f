import type { Picture } from '#views'
import { dyer } from './dye'
import { drawingOf } from './ownDrawings'
import { picture } from './svg'

/** Width and height of every drawing. */
const SIDE = 32

/** One of them as a picture of its own. */
export const icon = (name: string, size = 64): Picture =>
  picture(`icon-${name}-${size}`, size, size, place(name, 0, 0, size))

/** Shadows within a drawing: they have colours of their own, and take most of the time that drawing it takes. */
const FILTERS = / filter="[^"]+"|<filter .+?<\/filter>/g

/** One of them in a single colour: for a pattern on a ground of that colour. */
export function toned(name: string, colour: string, size: number): Picture {
  const drawing = place(name, 0, 0, size).replace(FILTERS, '')
  return {
    ...picture(`toned-${name}-${colour}-${size}`, size, size, dyer(drawing, colour)(drawing)),
    soft: 1,
  }
}

/** One of them inside a larger picture. */
export function place(name: string, x: number, y: number, size: number): string {
  const scale = size / SIDE
  return `<g transform="translate(${x} ${y}) scale(${scale})">${strokesOf(name, `${name}-${x}-${y}-`)}</g>`
}

/**
 * The strokes of a drawing that is 32 wide and high. Ids of gradients and filters repeat between drawings, which
 * may stand in one document: they get a prefix of their own.
 */
export const strokesOf = (name: string, prefix: string): string =>
  drawingOf(name).replace(/(id="|url\(#|href="#)/g, `$1${prefix.replace(/[^\w-]/g, '_')}`)

/** Medal of the first three places, 0 to 2. */
export const rankMedal = (place: number, size = 84): Picture =>
  icon(['1st-place-medal', '2nd-place-medal', '3rd-place-medal'][place], size)
