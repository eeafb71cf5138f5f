import { drawing } from '../drawing'
import type { Piece } from './Figures'
import { lineHeight, type TextLayout, type TextStyle } from './layout'
import { PaintedText } from './PaintedText'

/** Any graphics chip can have a texture of twice this height, so the window may grow. */
const MOST_PIXELS = 2048

export const isLong = ({ height }: TextLayout): boolean => height * drawing.scale > MOST_PIXELS

/** A text that is too high for one texture, such as a contract: one for each stretch of its lines. */
export class LongText {
  private readonly stretches: PaintedText[] = []
  private readonly stretchHeight: number

  constructor(style: TextStyle, { lines, width, size }: TextLayout) {
    const step = lineHeight(size) + (style.lineGap ?? 0)
    const count = Math.max(1, Math.floor(MOST_PIXELS / drawing.scale / step))
    this.stretchHeight = count * step
    for (let from = 0; from < lines.length; from += count) {
      const part = lines.slice(from, from + count)
      this.stretches.push(PaintedText.take(style, { lines: part, width, height: part.length * step, size }))
    }
  }

  release(): void {
    for (const stretch of this.stretches) stretch.release()
  }

  /** The pieces of a text whose first line begins at this point. */
  spell(x: number, y: number): Piece[] {
    return this.stretches.map((texture, at) => ({
      texture,
      x: x - texture.margin,
      y: y - texture.margin + at * this.stretchHeight,
    }))
  }
}
