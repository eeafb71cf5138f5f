import { TextSprite } from '@/engine/TextSprite'
import { TextField } from './TextField'

/** A text with `[color=#RRGGBB]...[/color]` and `<br>`. What other players wrote must pass `escapeMarkup` first. */
export class RichText extends TextField {
  protected override createDisplay(): TextSprite {
    const display = new TextSprite({}, true)
    display.quiet = true
    return display
  }
}
