import { ImageSprite } from '@/engine/ImageSprite'
import { Sprite } from '@/engine/Sprite'
import { texts } from '@/uikit/texts'
import { advanceOf, GLYPHS, type Ink } from './glyphs'
import { framesOf, showFrame } from './sheets'

/** From the beginning of the word before a number to its first glyph. */
const WORD_ADVANCE = 68

/** A number, a word, or a word and a number, around its middle. It is made of ready pictures: nothing is painted. */
export class GlyphLine extends Sprite {
  /** What it reads, without the word. */
  text = ''
  /** In points. */
  length = 0

  private readonly pictures: ImageSprite[] = []

  /** `word` is a film of the sheet "words". */
  write(text: string, ink: Ink, word = ''): void {
    const glyphs = framesOf('numbers', ink)
    const first = word ? 1 : 0
    this.text = text
    this.length = first * WORD_ADVANCE
    for (let i = 0; i < text.length; i++) this.length += advanceOf(text[i])

    let x = -this.length / 2
    if (word) showFrame(this.picture(0), framesOf('words', word)[texts.language]).x = x + WORD_ADVANCE / 2
    x += first * WORD_ADVANCE
    for (let i = 0; i < text.length; i++) {
      const advance = advanceOf(text[i])
      const picture = this.picture(first + i)
      const glyph = glyphs[GLYPHS.indexOf(text[i])]
      if (picture.texture !== glyph) showFrame(picture, glyph)
      picture.x = x + advance / 2
      x += advance
    }
    for (let i = 0; i < this.pictures.length; i++) this.pictures[i].visible = i < first + text.length
  }

  private picture(index: number): ImageSprite {
    this.pictures[index] ??= this.addChild(new ImageSprite())
    return this.pictures[index]
  }
}
