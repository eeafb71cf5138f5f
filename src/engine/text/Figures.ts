import type { Texture } from '../Texture'
import { lineHeight, type TextStyle } from './layout'
import { advance } from './measure'
import { HOLLOW, PaintedText } from './PaintedText'

/** What numbers, prices and clocks are made of. */
const NUMBER = /^[\d.,:/%+x-]+$/

/** A painted sign and where it stands. */
export interface Piece {
  readonly texture: Texture
  readonly x: number
  readonly y: number
}

interface Sign {
  /** Apart from the letter, so that it never covers a neighbour. */
  readonly outline: PaintedText | undefined
  readonly letter: PaintedText
}

const inUse = new Map<string, Figures>()

/** The signs of numbers in one look, each painted once: a counter that is made of them may change in every frame. */
export class Figures {
  private readonly signs = new Map<string, Sign>()
  private users = 0

  static canSpell(text: string | number): boolean {
    return typeof text === 'number' || NUMBER.test(text)
  }

  /** To be given back with `release`. `size`: of the letters, which may be smaller than the style's. */
  static take(style: TextStyle, size: number): Figures {
    const key = [size, style.color, style.font, style.bold, style.stroke].join()
    const figures = inUse.get(key) ?? new Figures(key, style, size)
    inUse.set(key, figures)
    figures.users++
    return figures
  }

  private constructor(
    private readonly key: string,
    private readonly style: TextStyle,
    private readonly size: number,
  ) {}

  release(): void {
    if (--this.users) return
    inUse.delete(this.key)
    for (const { outline, letter } of this.signs.values()) {
      outline?.release()
      letter.release()
    }
  }

  /** The pieces of a text whose first line begins at this point. */
  spell(text: string, x: number, y: number): Piece[] {
    const outlines: Piece[] = []
    const letters: Piece[] = []
    let left = x
    for (const char of text) {
      const { outline, letter } = this.sign(char)
      if (outline) outlines.push({ texture: outline, x: left - outline.margin, y: y - outline.margin })
      letters.push({ texture: letter, x: left - letter.margin, y: y - letter.margin })
      left += this.widthOf(char)
    }
    return [...outlines, ...letters]
  }

  private widthOf(char: string): number {
    return advance(char, this.style.font ?? 'display', !!this.style.bold) * this.size
  }

  private sign(char: string): Sign {
    const known = this.signs.get(char)
    if (known) return known
    const { style, size } = this
    const width = this.widthOf(char)
    const lines = [{ runs: [{ text: char, x: 0 }], x: 0, width }]
    const layout = { lines, width, height: lineHeight(size), size }
    const sign = {
      outline: style.stroke && PaintedText.take({ ...style, color: HOLLOW }, layout),
      letter: PaintedText.take({ ...style, stroke: undefined }, layout),
    }
    this.signs.set(char, sign)
    return sign
  }
}
