import { TextSprite } from '@/engine/TextSprite'
import { alignShare, type TextStyle } from '@/engine/text/layout'
import type { ChildBase, TextEntry } from './format'
import { labelText } from './texts'
import { UIObject } from './UIObject'

/** A text. One whose box takes the text's size grows away from the edge that it is aligned to. */
export class TextField extends UIObject {
  declare readonly displayObject: TextSprite

  protected override createDisplay(): TextSprite {
    const display = new TextSprite()
    display.quiet = true
    return display
  }

  /** Reads back what was written, numbers as numbers. */
  get text(): any {
    return this.displayObject.text
  }
  set text(value: string | number | null | undefined) {
    const wasEmpty = this.text === ''
    this.displayObject.text = value
    this.takeTextSize()
    if (wasEmpty !== (this.text === '')) this.parent?.childResized(this)
  }

  get color(): string {
    return this.displayObject.color
  }
  set color(value: string) {
    this.displayObject.color = value
  }

  get style(): Readonly<TextStyle> {
    return this.displayObject.style
  }
  /** Changes the named parts of the style, the others stay. */
  set style(value: Partial<TextStyle>) {
    this.displayObject.style = value
    this.takeTextSize()
  }

  get textWidth(): number {
    return this.displayObject.textWidth
  }

  get textHeight(): number {
    return this.displayObject.textHeight
  }

  override setup(entry: ChildBase): void {
    const { style, text } = entry as TextEntry
    // Static texts come with their place; only what changes later moves its box.
    this.displayObject.style = style
    super.setup(entry)
    if (text) this.text = labelText(text)
  }

  protected override sizeChanged(): void {
    this.takeTextSize()
  }

  private takeTextSize(): void {
    const { fit, align, valign } = this.style
    if (fit !== 'grow' && fit !== 'height') return
    // Whole points keep what stands beside the text sharp.
    const width = fit === 'grow' ? Math.ceil(this.textWidth) : this.width
    const height = Math.ceil(this.textHeight)
    const wider = width - this.width
    const higher = height - this.height
    if (!wider && !higher) return
    this.setXY(this.x - wider * alignShare(align), this.y - higher * alignShare(valign))
    this.setSize(width, height)
  }
}
