import { readFileSync } from 'node:fs'
import type { Picture } from '#views'
import { single } from '../../src/utils/single'
import { picture } from './svg'

/** Width and height of every drawing. */
const SIDE = 32

/**
 * Shaded pictures of things, beasts and people (Fluent Emoji, MIT), 3,174 of them, by their names there. They are
 * read at the first use: tables, and with them the server and most tests, import this file and draw nothing. Parsing
 * their 100 MB would take seconds, so each stays the bytes of its record until it is asked for.
 */
const records = single(() => {
  const file = readFileSync('node_modules/@iconify-json/fluent-emoji/icons.json')
  const byName = new Map<string, Buffer>()
  let name = ''
  let start = 0
  for (let at = 0, end = 0; end >= 0; at = end + 1) {
    end = file.indexOf(10, at)
    const line = file.toString('latin1', at, Math.min(end, at + 120))
    if (line.startsWith('\t\t"')) [name, start] = [line.split('"')[1], end - 1]
    else if (line.startsWith('\t\t}')) byName.set(name, file.subarray(start, at + 3))
  }
  return byName
})

/** One of them as a picture of its own. */
export const icon = (name: string, size = 64): Picture =>
  picture(`icon-${name}-${size}`, size, size, place(name, 0, 0, size))

/** One of them inside a larger picture. */
export const place = (name: string, x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size / SIDE})">${strokesOf(name, `${name}-${x}-${y}-`)}</g>`

/**
 * The strokes of a drawing that is 32 wide and high. Ids of gradients and filters repeat between drawings, which
 * may stand in one document: they get a prefix of their own.
 */
export function strokesOf(name: string, prefix: string): string {
  const body: string | undefined = JSON.parse(records().get(name)?.toString() ?? '{}').body
  if (!body) throw new Error(`There is no icon "${name}".`)
  return body.replace(/(id="|url\(#|href="#)/g, `$1${prefix.replace(/[^\w-]/g, '_')}`)
}

/** Medal of the first three places, 0 to 2. */
export const rankMedal = (place: number, size = 84): Picture =>
  icon(['1st-place-medal', '2nd-place-medal', '3rd-place-medal'][place]!, size)
