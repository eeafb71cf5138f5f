import { advances } from './advances'
import type { Face } from './faces'

/** Measures what the table of advances lacks, at size 1. The browser puts its canvas here. */
export const measuring: { other?: (char: string, face: Face, bold: boolean) => number } = {}

const WIDE =
  /[\u1100-\u115f\u2e80-\u303e\u3041-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe30-\ufe4f\uff00-\uff60\uffe0-\uffe6]|\p{Extended_Pictographic}|[\u{20000}-\u{3fffd}]/u
const UNSEEN = /\p{M}|\p{Cf}|\p{Emoji_Modifier}|\r/u
/** About the width of a Latin letter, for letters of unknown width. */
const TYPICAL = 0.55

/** Chinese characters and their like: one em wide, and a line may break beside them. */
export const isWide = (char: string): boolean => char > '\u10ff' && WIDE.test(char)
/** Marks on the character before them, and joiners: no width, and never at the start of a line. */
export const isUnseen = (char: string): boolean => (char > '\u02ff' || char < ' ') && UNSEEN.test(char)

const known = new Map<string, number>()

/** Width of a character at size 1. A text is as wide as its characters together: there is no kerning. */
export function advance(char: string, face: Face, bold: boolean): number {
  const listed = advances[face][char.charCodeAt(0) - 32]
  if (listed !== undefined && (face === 'display' || !measuring.other)) return listed / 1000
  if (isUnseen(char)) return 0
  if (isWide(char)) return 1
  if (!measuring.other) return TYPICAL
  const key = `${face}${bold}${char}`
  const width = known.get(key) ?? measuring.other(char, face, bold)
  known.set(key, width)
  return width
}
