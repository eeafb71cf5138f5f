import { fstatSync, openSync, readSync } from 'node:fs'
import type { Picture } from '#views'
import { single } from '../../src/utils/single'
import { dyer } from './dye'
import { ownDrawings } from './ownDrawings'
import { picture } from './svg'

/** Width and height of every drawing. */
const SIDE = 32

const FILE = 'node_modules/@iconify-json/fluent-emoji/icons.json'
/** Before the name of each. */
const MARK = '\n\t\t"'
const PIECE = 2 ** 20
/** More than the longest name. */
const OVERLAP = 200

/**
 * Shaded pictures of things, beasts and people (Fluent Emoji, MIT), 3,174 of them, by their names there. Their file is
 * looked through at the first use: tables, and with them the server and most tests, import this module and draw nothing.
 * It has 100 MB, so each drawing stays on the disk until it is asked for; here is only where.
 */
const records = single(() => {
  const file = openSync(FILE, 'r')
  const { size } = fstatSync(file)
  const places = new Map<string, { start: number; end: number }>()
  const piece = Buffer.alloc(PIECE)
  let last = { start: 0, end: 0 }
  for (let from = 0; from < size; from += PIECE - OVERLAP) {
    const length = readSync(file, piece, 0, PIECE, from)
    for (let at = piece.indexOf(MARK); at >= 0 && at < length; at = piece.indexOf(MARK, at + 1)) {
      const [name, rest] = piece.toString('latin1', at + MARK.length, at + OVERLAP).split('"')
      // One that the piece cuts off is whole in the next.
      if (rest === undefined || places.has(name)) continue
      last.end = from + at
      last = { start: from + at, end: size }
      places.set(name, last)
    }
  }
  return (name: string): string | undefined => {
    const place = places.get(name)
    if (!place) return undefined
    const record = Buffer.alloc(place.end - place.start)
    readSync(file, record, 0, record.length, place.start)
    return record.toString('utf8', record.indexOf('{'), record.indexOf('\n\t\t}') + 4)
  }
})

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
    soft: true,
  }
}

/** One of them inside a larger picture. */
export function place(name: string, x: number, y: number, size: number): string {
  const scale = size / SIDE
  return `<g transform="translate(${x} ${y}) scale(${scale})">${strokesOf(name, `${name}-${x}-${y}-`)}</g>`
}

/** Drawings in another colour: their own can't be seen on a blue button, or no skin has it. */
const dyed: Partial<Record<string, { of: string; colour: string }>> = {
  handshake: { of: 'handshake', colour: '#f2b07a' },
  'red-knot': { of: 'knot', colour: '#f0453f' },
  'golden-wand': { of: 'magic-wand', colour: '#ffdf8c' },
}

/**
 * The strokes of a drawing that is 32 wide and high. Ids of gradients and filters repeat between drawings, which
 * may stand in one document: they get a prefix of their own.
 */
export function strokesOf(name: string, prefix: string): string {
  const { of, colour } = dyed[name] ?? { of: name }
  const own = ownDrawings[of]
  const drawing: string | undefined = own
    ? `<g transform="translate(16 16) scale(.5)">${own()}</g>`
    : JSON.parse(records()(of) ?? '{}').body
  if (!drawing) throw new Error(`There is no icon "${name}".`)
  const body = colour ? dyer(drawing, colour)(drawing) : drawing
  return body.replace(/(id="|url\(#|href="#)/g, `$1${prefix.replace(/[^\w-]/g, '_')}`)
}

/** Medal of the first three places, 0 to 2. */
export const rankMedal = (place: number, size = 84): Picture =>
  icon(['1st-place-medal', '2nd-place-medal', '3rd-place-medal'][place], size)
