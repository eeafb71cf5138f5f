import { fstatSync, openSync, readSync } from 'node:fs'
import { single } from '../../src/utils/single'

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

/** The strokes of one of them, which is 32 wide and high. */
export function iconOf(name: string): string {
  const record = records()(name)
  if (!record) throw new Error(`There is no icon "${name}".`)
  return JSON.parse(record).body
}
