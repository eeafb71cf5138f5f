import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { Button } from '@/uikit/Button'
import { LoadingSign } from './LoadingSign'

/** A wait that is shorter needs no sign: it would only blink. */
const UNNOTICED_MS = 600

/** The innermost button of the click that is being told. */
function tappedButton(): Button | undefined {
  for (let at = stage.pointer.clicked; at; at = at.parent) if (at.owner instanceof Button) return at.owner
}

/** Shows that the player waits: the button that they tapped stays down, and after a while a sign turns. */
export class SignOfWaiting {
  private isOn = false
  private button: Button | undefined
  private sign: LoadingSign | undefined

  /** Also while it is on: one more tap may have begun to wait. */
  begin(): void {
    const button = tappedButton()
    if (button) this.hold(button)
    if (!this.isOn) timer.once(UNNOTICED_MS, this, this.turn)
    this.isOn = true
  }

  end(): void {
    this.isOn = false
    timer.clear(this, this.turn)
    this.hold(undefined)
    this.sign?.destroy()
    this.sign = undefined
  }

  /** Above what has come onto the stage since. */
  rise(): void {
    if (this.sign) stage.addChild(this.sign)
  }

  private hold(button: Button | undefined): void {
    if (this.button) this.button.isAwaited = false
    this.button = button
    if (button) button.isAwaited = true
  }

  private turn(): void {
    this.sign = new LoadingSign()
  }
}
