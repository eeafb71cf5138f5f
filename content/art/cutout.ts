import { dyer } from './dye'
import { strokesOf } from './icons'
import { apart } from './svg'

/** Counted from the back. */
export type Strokes = readonly (readonly [from: number, to: number])[]

export interface Cutout {
  icon: string
  /** The point of the icon, which is 32 wide and high, that comes to stand at 0, 0. */
  joint: readonly [x: number, y: number]
  /** Points that the whole icon would be wide. */
  size: number
  /** The icon's strokes to keep, as those of a head without its shoulders. Without them, all are kept. */
  strokes?: Strokes
  /** Strokes that take another colour, as the cloth of a hat. */
  dye?: { strokes: Strokes; colour: string }
  /** Degrees, clockwise, around the joint. */
  turn?: number
  /** Left and right changed, before it is turned. */
  flip?: boolean
}

const DEFS = /<defs>.*?<\/defs>/gs

/** An icon, or a part of it, around one of its points: limbs and tools of a figure. */
export function cutout({ icon, joint: [x, y], size, strokes, dye, turn = 0, flip }: Cutout): string {
  const drawing = strokesOf(icon, `${icon}-${x}-${y}-${size}-`)
  let defs = (drawing.match(DEFS) ?? []).join('')
  let all = topLevel(drawing.replace(DEFS, '').replace(/^<g fill="none">(.*)<\/g>$/s, '$1'))
  if (dye) {
    const cloth = all.filter((_, i) => isOf(dye.strokes, i)).join('')
    const shades = topLevel(defs.replace(/<\/?defs>/g, '')).filter(one => cloth.includes(idOf(one)))
    const inColour = dyer(cloth + shades.join(''), dye.colour)
    const dyed = (strokes: string) => apart(inColour(strokes), 'dyed')
    all = all.map((stroke, i) => (isOf(dye.strokes, i) ? dyed(stroke) : stroke))
    defs += `<defs>${shades.map(dyed).join('')}</defs>`
  }
  const kept = strokes ? all.filter((_, i) => isOf(strokes, i)) : all
  const scale = size / 32
  const place = `rotate(${turn}) scale(${flip ? -scale : scale} ${scale}) translate(${-x} ${-y})`
  return `<g fill="none" transform="${place}">${kept.join('')}${defs}</g>`
}

/** A whole icon around its middle. */
export const thing = (icon: string, size: number, turn = 0): string =>
  cutout({ icon, joint: [16, 16], size, turn })

const isOf = (strokes: Strokes, stroke: number): boolean =>
  strokes.some(([from, to]) => stroke >= from && stroke <= to)

/** As strokes refer to it. */
const idOf = (shade: string): string => `#${/id="([^"]*)"/.exec(shade)?.[1]})`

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
