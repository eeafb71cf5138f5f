import { offThePixel, strokesOf } from './icons'

export interface Cutout {
  icon: string
  /** The point of the icon, which is 32 wide and high, that comes to stand at 0, 0. */
  joint: readonly [x: number, y: number]
  /** Points that the whole icon would be wide. */
  size: number
  /** Strokes to keep, counted from the back: a head without its shoulders. None: all. */
  strokes?: readonly (readonly [from: number, to: number])[]
  /** Degrees, clockwise, around the joint. */
  turn?: number
  /** Left and right changed, before it is turned. */
  flip?: boolean
}

const DEFS = /<defs>.*?<\/defs>/gs

/** An icon, or a part of it, around one of its points: limbs and tools of a figure. */
export function cutout({ icon, joint: [x, y], size, strokes, turn = 0, flip }: Cutout): string {
  const drawing = strokesOf(icon, `${icon}-${x}-${y}-${size}-`)
  const defs = (drawing.match(DEFS) ?? []).join('')
  const all = topLevel(drawing.replace(DEFS, '').replace(/^<g fill="none">(.*)<\/g>$/s, '$1'))
  const kept = strokes ? all.filter((_, i) => strokes.some(([from, to]) => i >= from && i <= to)) : all
  const scale = size / 32
  const place = `rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) translate(${-x} ${-y})`
  return `<g fill="none" transform="${place}">${kept.join('')}${offThePixel(defs, scale)}</g>`
}

/** The elements of a drawing that lie in no other one. */
function topLevel(body: string): string[] {
  const found: string[] = []
  let depth = 0
  let start = 0
  for (const { 0: tag, 1: closing, 2: single, index } of body.matchAll(/<(\/)?[^>]*?(\/)?>/g)) {
    if (closing) depth--
    else if (!depth) start = index
    if (!closing && !single) depth++
    if (!depth) found.push(body.slice(start, index + tag.length))
  }
  return found
}
