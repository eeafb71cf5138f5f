import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { type Tween, tweens } from '@/engine/Tweens'
import { Component } from '@/uikit/Component'
import { UIObject } from '@/uikit/UIObject'
import { LoadingSign } from './LoadingSign'

/** A wait that is shorter needs no sign: it would only blink. */
const UNNOTICED_MS = 600
/** Of what was tapped. Softly: where the answer is there at once, nobody sees it. */
const PALE = 0.55
const PALES_MS = 150

/** The button, row or cell of the click that is being told; on the page itself only the text or picture that was hit. */
function tappedThing(): UIObject | undefined {
  let thing: UIObject | undefined
  for (let at = stage.pointer.clicked; at && !(thing instanceof Component); at = at.parent) {
    if (!(at.owner instanceof UIObject)) continue
    if (at.owner.height > stage.height / 2) break
    thing = at.owner
  }
  return thing
}

/** Shows that the player waits: what they tapped goes pale at once, and after a while a sign turns. */
export class SignOfWaiting {
  private isOn = false
  private tapped: UIObject | undefined
  private paling: Tween | undefined
  private sign: LoadingSign | undefined

  /** Also while it is on: one more tap may have begun to wait. */
  begin(): void {
    const thing = tappedThing()
    if (thing && thing !== this.tapped) this.mark(thing)
    if (!this.isOn) timer.once(UNNOTICED_MS, this, this.turn)
    this.isOn = true
  }

  end(): void {
    this.isOn = false
    timer.clear(this, this.turn)
    this.mark(undefined)
    this.sign?.destroy()
    this.sign = undefined
  }

  /** Above what has come onto the stage since. */
  rise(): void {
    if (this.sign) stage.addChild(this.sign)
  }

  private mark(thing: UIObject | undefined): void {
    tweens.finish(this.paling)
    this.tapped?.lookChanged()
    this.tapped = thing
    const sprite = thing?.displayObject
    this.paling = sprite && tweens.to(sprite, { alpha: sprite.alpha * PALE }, PALES_MS)
  }

  private turn(): void {
    this.sign = new LoadingSign()
  }
}
