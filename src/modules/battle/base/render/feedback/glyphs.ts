// What the battle and the drawing of its sheet "numbers" agree on. Each ink is a film there, and each glyph a frame.

/** "e" is the sign of energy. */
export const GLYPHS = '0123456789+-KMBe'

export const INKS = ['plain', 'critical', 'overTime', 'special', 'energy', 'healing'] as const
export type Ink = (typeof INKS)[number]

/** Points from one glyph to the next. */
export const advanceOf = (glyph: string): number =>
  glyph === '1' ? 15 : glyph === 'M' || glyph === 'e' ? 26 : 20
