import type { PictureNode } from './canvas/PictureNode'
import { drawing } from './drawing'
import { Sprite } from './Sprite'
import { Figures } from './text/Figures'
import { isLong, LongText } from './text/LongText'
import { alignShare, layoutText, lineHeight, type TextLayout, type TextStyle } from './text/layout'
import { PaintedText } from './text/PaintedText'
import { withCommas } from './text/withCommas'

const DEFAULT_STYLE: TextStyle = { size: 26, color: '#000000', fit: 'grow' }

/** From this one on, the numbers of a counter are spelled: most texts never change so often. */
const SPELLED_NUMBER = 3

/**
 * A text in the sprite's box, or with `fit: 'grow'` in a box that takes the text's size. Measured at once, off stage too.
 */
export class TextSprite extends Sprite {
  declare readonly node: PictureNode | undefined
  /** On: `[color=#RRGGBB]...[/color]` and `<br>` are marks. What other players wrote must be escaped. */
  readonly rich: boolean

  private _text: string | number = ''
  private _style: TextStyle
  private _limit = Number.POSITIVE_INFINITY
  private _least = 0
  private ownLayout: TextLayout | undefined
  private limitedLayout: TextLayout | undefined
  /** What it shows is made of this. */
  private pictures: PaintedText | Figures | LongText | undefined
  private numbers = 0

  constructor(style: Partial<TextStyle> = {}, rich = false) {
    super()
    this._style = { ...DEFAULT_STYLE, ...style }
    this.rich = rich
  }

  /** Reads back what was written. Numbers are shown as amounts, with commas; so an id is written as a text. */
  get text(): any {
    return this._text
  }
  set text(value: string | number | null | undefined) {
    const text = value ?? ''
    if (text === this._text) return
    this._text = text
    this.textChanged()
  }

  get style(): Readonly<TextStyle> {
    return this._style
  }
  /** Changes the named parts of the style, the others stay. */
  set style(value: Partial<TextStyle>) {
    this._style = { ...this._style, ...value }
    this.textChanged()
  }

  get color(): string {
    return this._style.color
  }
  set color(value: string) {
    if (value !== this._style.color) this.style = { color: value }
  }

  get textWidth(): number {
    return this.layout.width
  }

  get textHeight(): number {
    return this.layout.height
  }

  /** The height that it may take: more than its box has, where it must be larger than it was drawn. */
  get room(): number {
    return Math.max(this.height, lineHeight(this._least))
  }

  /** The size at which it fits into its box by itself. */
  get ownSize(): number {
    this.ownLayout ??= this.layOut(this._style)
    return this.ownLayout.size
  }

  /** What it stands on is shown smaller than it was drawn: so it is larger than its style says, if its box has room. */
  set least(size: number) {
    if (size === this._least) return
    this._least = size
    this.forgetLayout()
    this.changed()
  }

  /** Beside smaller texts of its kind it is no larger than they are. */
  set limit(size: number) {
    if (size === this._limit) return
    const before = this.layout.size
    this._limit = size
    this.limitedLayout = undefined
    if (this.layout.size !== before) this.changed()
  }

  private get words(): string {
    return typeof this._text === 'number' ? withCommas(this._text) : this._text
  }

  private get layout(): TextLayout {
    if (this._limit >= this.ownSize) return this.ownLayout!
    this.limitedLayout ??= this.layOut({ ...this._style, limit: this._limit })
    return this.limitedLayout
  }

  private forgetLayout(): void {
    this.ownLayout = this.limitedLayout = undefined
  }

  private layOut(style: TextStyle): TextLayout {
    const { width } = this
    const text = this.words
    if (style.fit !== 'shrink') return layoutText(text, style, style.fit === 'grow' ? 0 : width, 0, this.rich)
    const size = Math.max(style.size, this._least)
    return layoutText(text, { ...style, size }, width, this.room, this.rich)
  }

  private textChanged(): void {
    this.forgetLayout()
    this.takeTextSize()
    this.changed()
  }

  private takeTextSize(): void {
    const { fit } = this._style
    if (fit === 'grow') this.size(this.layout.width, this.layout.height)
    else if (fit === 'height') this.height = this.layout.height
  }

  protected override createNode(): PictureNode | undefined {
    return drawing.renderer?.createPicture()
  }

  protected override boxChanged(): void {
    // A growing text has just taken this size from its layout.
    if (this._style && this._style.fit !== 'grow') this.forgetLayout()
    super.boxChanged()
    if (this._style?.fit === 'height') this.height = this.layout.height
    this.changed()
  }

  override redraw(): void {
    super.redraw()
    const { pictures } = this
    this.pictures = undefined
    if (!this.destroyed && this._text !== '') this.paint()
    else if (!this.destroyed) this.node?.clear()
    pictures?.release()
  }

  private paint(): void {
    const { layout, _style: style } = this
    const x = (this.width - layout.width) * alignShare(style.align)
    const y = (this.height - layout.height) * alignShare(style.valign)
    const isNumber = layout.lines.length === 1 && Figures.canSpell(this._text)
    if (isNumber && ++this.numbers >= SPELLED_NUMBER) {
      const figures = Figures.take(style, layout.size)
      this.pictures = figures
      this.node!.spell(figures.spell(this.words, x, y))
    } else if (isLong(layout)) {
      const text = new LongText(style, layout)
      this.pictures = text
      this.node!.spell(text.spell(x, y))
    } else {
      const painted = PaintedText.take(style, layout)
      this.pictures = painted
      this.node!.show(painted, x - painted.margin, y - painted.margin)
    }
  }

  override destroy(withChildren = true): void {
    super.destroy(withChildren)
    this.pictures?.release()
    this.pictures = undefined
  }
}
