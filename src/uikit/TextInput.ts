import { InputSprite } from '@/engine/InputSprite'
import type { TextStyle } from '@/engine/text/layout'
import type { ChildBase, InputEntry } from './format'
import { labelText } from './texts'
import { UIObject } from './UIObject'

/** A field that the player writes in: "focus", "blur", "input" for the player's changes, and "enter". */
export class TextInput extends UIObject {
  declare readonly displayObject: InputSprite

  protected override createDisplay(): InputSprite {
    return new InputSprite()
  }

  get text(): string {
    return this.displayObject.text
  }
  set text(value: string | number | null | undefined) {
    this.displayObject.text = value
  }

  /** Stands in the field while it is empty. */
  get prompt(): string {
    return this.displayObject.prompt
  }
  set prompt(value: string) {
    this.displayObject.prompt = value
  }

  /** Writing replaces this text, and changes any other. */
  get suggestion(): string {
    return this.displayObject.suggestion
  }
  set suggestion(value: string) {
    this.displayObject.suggestion = value
  }

  get color(): string {
    return this.style.color
  }
  set color(value: string) {
    this.style = { color: value }
  }

  get style(): Readonly<TextStyle> {
    return this.displayObject.style
  }
  set style(value: Partial<TextStyle>) {
    this.displayObject.style = value
  }

  override get enabled(): boolean {
    return super.enabled
  }
  override set enabled(value: boolean) {
    super.enabled = value
    this.displayObject.enabled = !!value
  }

  override focus(): void {
    this.displayObject.focus()
  }

  override setup(entry: ChildBase): void {
    const { style, prompt, lines } = entry as InputEntry
    this.displayObject.multiline = lines === 'several'
    this.style = style
    super.setup(entry)
    if (prompt) this.prompt = labelText(prompt)
  }
}
