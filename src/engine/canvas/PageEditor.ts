import { browser } from '../browser'
import { frameLoop } from '../FrameLoop'
import type { Editor, InputSprite } from '../InputSprite'
import { Point } from '../Point'
import { stage } from '../Stage'
import { lineHeight } from '../text/layout'
import { canvasFont } from '../text/PaintedText'

const PLAIN =
  'position:fixed;margin:0;padding:0;border:0;outline:0;background:none;resize:none;overflow:hidden;'

/** Instead of its own code, a key that an input method has used has this one. */
const OF_INPUT_METHOD = 229

/** The page's own text field, laid over an input sprite while the player writes in it. */
export class PageEditor implements Editor {
  private readonly field: HTMLInputElement | HTMLTextAreaElement
  private composing = false
  /** How the field was last laid over the sprite. */
  private placed = ''
  private readonly corner = new Point()

  constructor(private readonly sprite: InputSprite) {
    const field = document.createElement(sprite.multiline ? 'textarea' : 'input')
    this.field = field
    if (sprite.secret) field.setAttribute('type', 'password')
    field.style.cssText = PLAIN
    field.value = sprite.text
    field.addEventListener('compositionstart', () => {
      this.composing = true
    })
    field.addEventListener('compositionend', () => {
      this.composing = false
      this.pass()
    })
    field.addEventListener('input', () => this.pass())
    field.addEventListener('blur', () => sprite.blur())
    field.addEventListener('keydown', event => {
      const { key, keyCode } = event as KeyboardEvent
      // Enter that ends an input method's word is not the field's end; that of a phone's keyboard is, whatever word is under
      // way.
      if (key !== 'Enter' || sprite.multiline || keyCode === OF_INPUT_METHOD) return
      this.takeAll()
      // Whoever takes the text at Enter leaves the field open for the next one.
      if (sprite.hearers('enter')?.length) sprite.event('enter')
      else sprite.blur()
    })
    document.addEventListener('pointerdown', this.takeAll, true)
    document.body.append(field)
    this.place()
    field.focus()
    if (sprite.text === sprite.suggestion) field.select()
    frameLoop.add(this)
  }

  update(): void {
    const { field, sprite } = this
    if (field.value === sprite.text) return
    // Whoever writes in the middle of a text that is cut at its end goes on there.
    const place = field.selectionEnd === field.value.length ? sprite.text.length : field.selectionEnd
    field.value = sprite.text
    field.setSelectionRange(place, place)
  }

  close(): void {
    this.takeAll()
    document.removeEventListener('pointerdown', this.takeAll, true)
    frameLoop.remove(this)
    this.field.remove()
    // iPhones push the page up for their keyboard, and some leave it there: taps would fall beside what they are meant for.
    window.scrollTo(0, 0)
  }

  /** Follows the sprite every frame, and ends when its view has gone. */
  advance(): void {
    if (this.sprite.displayed) this.place()
    else this.sprite.blur()
  }

  private pass(): void {
    if (!this.composing) this.sprite.type(this.field.value)
  }

  /**
   * Phones hold each word back until a blank, or until the field is left, and that comes only after a tap: without this,
   * "Send" would lack the last word.
   */
  private readonly takeAll = (): void => this.sprite.type(this.field.value)

  private place(): void {
    const { sprite, corner } = this
    const { size, color, align = 'left', font = 'display', bold } = sprite.style
    const start = sprite.localToGlobal(corner.set(0, 0))
    const [x, y] = [start.x, start.y]
    const end = sprite.localToGlobal(corner.set(sprite.width, sprite.height))
    const scale = ((end.x - x) / sprite.width) * stage.pageScale || stage.pageScale
    const wanted: Partial<CSSStyleDeclaration> = {
      left: `${browser.covered.left + x * stage.pageScale}px`,
      top: `${browser.covered.top + y * stage.pageScale}px`,
      width: `${sprite.width * scale}px`,
      height: `${sprite.height * scale}px`,
      font: canvasFont(size * scale, font, bold),
      lineHeight: sprite.multiline ? `${lineHeight(size) * scale}px` : 'normal',
      color,
      textAlign: align,
    }
    // Safari takes every writing for a change, and an input method may be at work in the field.
    const place = Object.values(wanted).join()
    if (place !== this.placed) Object.assign(this.field.style, wanted)
    this.placed = place
  }
}
