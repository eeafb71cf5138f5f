import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { type Font, type Path, parse } from 'opentype.js'

/** Writing inside pictures, as outlines: the same on every machine, whatever faces it has. */
const faces = {
  /** Chinese, playful (ZCOOL KuaiLe, OFL). */
  chinese: '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff',
  /** Latin letters and figures (Lilita One, OFL). */
  latin: '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff',
}

export type Face = keyof typeof faces

const loaded = new Map<Face, Font>()

function font(face: Face): Font {
  const known = loaded.get(face)
  if (known) return known
  const file = readFileSync(createRequire(import.meta.url).resolve(faces[face]))
  const made = parse(new Uint8Array(file).buffer)
  loaded.set(face, made)
  return made
}

export const lengthOf = (text: string, size: number, face: Face = 'chinese'): number =>
  font(face).getAdvanceWidth(text, size)

/** Path data of a line that starts at x, or stands in the middle of it, with its foot at y. */
export function letters(
  text: string,
  x: number,
  y: number,
  size: number,
  options: { face?: Face; middle?: boolean } = {},
): string {
  const { face = 'chinese', middle = false } = options
  const glyphs = font(face)
  const missing = [...text].find(char => char !== ' ' && !glyphs.charToGlyph(char).index)
  if (missing) throw new Error(`The ${face} face has no "${missing}".`)
  const left = middle ? x - lengthOf(text, size, face) / 2 : x
  return pathData(glyphs.getPath(text, left, y, size))
}

/** The library's own writer makes "NaN" of places that are a hair above a whole number. */
const pathData = ({ commands }: Path): string =>
  commands
    .map(
      ({ type, ...points }) =>
        type +
        Object.values(points)
          .map(value => +value.toFixed(1))
          .join(' '),
    )
    .join('')
