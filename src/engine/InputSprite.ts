import { drawing } from './drawing'
import { Sprite } from './Sprite'
import { TextSprite } from './TextSprite'
import type { TextStyle } from './text/layout'

const PROMPT_ALPHA = 0.5
/**
 * What pasted texts bring along. Nobody sees it, so nobody could take it out again when it makes a name or a number wrong.
 */
const UNSEEN = /(?!\n)\p{Cc}|[\u00ad\u200b\u200e\u200f\u2028-\u202e\u2060-\u206f\ufeff]/gu

/** What stands over the canvas while the player writes. */
export interface Editor {
  /** Shows the sprite's text. */
  update(): void
  close(): void
}

/**
 * A field that the player writes in. Fires "focus", "blur", and "input" for the player's changes only; a handler
 * may write another text, which then stands. Without a page it is a plain value, and `type` plays the player.
 */
export class InputSprite extends Sprite {
  enabled = true
  /** A password: dots stand for its letters. To be set before there is a text. */
  secret = false
  /** If this text stands in the field when it opens, all of it is selected, so that writing replaces it. */
  suggestion = ''

  private readonly shown: TextSprite
  private _text = ''
  private _prompt = ''
  private editor: Editor | undefined
  private _focused = false
  private _multiline = false

  constructor(style: Partial<TextStyle> = {}) {
    super()
    this.shown = new TextSprite({ fit: 'shrink', valign: 'middle', ...style })
    this.shown.inner = true
    this.addChild(this.shown)
    // What finds no room is cut off.
    this.clip = true
    this.openOnTap()
  }

  /** A tap goes on opening the field, whoever drops their own listeners. */
  override offAll(type?: string): this {
    super.offAll(type)
    return this.destroyed ? this : this.openOnTap()
  }

  get text(): string {
    return this._text
  }
  set text(value: string | number | null | undefined) {
    this._text = String(value ?? '')
    this.show()
    this.editor?.update()
  }

  /** Stands in the field while it is empty. */
  get prompt(): string {
    return this._prompt
  }
  set prompt(value: string) {
    this._prompt = value
    this.show()
  }

  get style(): Readonly<TextStyle> {
    return this.shown.style
  }
  set style(value: Partial<TextStyle>) {
    this.shown.style = value
  }

  /** Several lines from the top; a line break then belongs to the text. */
  get multiline(): boolean {
    return this._multiline
  }
  set multiline(value: boolean) {
    this._multiline = value
    this.style = value ? { fit: undefined, valign: undefined } : { fit: 'shrink', valign: 'middle' }
  }

  get focused(): boolean {
    return this._focused
  }

  focus(): void {
    if (this._focused || !this.enabled) return
    this._focused = true
    this.editor = drawing.renderer?.edit(this)
    this.show()
    this.event('focus')
  }

  blur(): void {
    if (!this._focused) return
    this._focused = false
    this.editor?.close()
    this.editor = undefined
    this.show()
    this.event('blur')
  }

  /** The player has changed the text. */
  type(written: string): void {
    const text = written.replaceAll('\t', ' ').replace(UNSEEN, '')
    if (text === this._text) return
    this._text = text
    this.show()
    if (text !== written) this.editor?.update()
    this.event('input')
  }

  override destroy(withChildren = true): void {
    this.blur()
    super.destroy(withChildren)
  }

  protected override boxChanged(): void {
    super.boxChanged()
    this.shown?.size(this.width, this.height)
  }

  private openOnTap(): this {
    return this.on('click', this, this.focus)
  }

  private show(): void {
    this.shown.text = (this.secret ? '•'.repeat(this._text.length) : this._text) || this._prompt
    this.shown.alpha = this._text ? 1 : PROMPT_ALPHA
    this.shown.visible = !this.editor
  }
}
