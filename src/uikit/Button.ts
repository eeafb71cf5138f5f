import { tweens } from '@/engine/Tweens'
import { assets } from './assets'
import { ButtonSprite } from './ButtonSprite'
import { Component } from './Component'
import type { Controller } from './Controller'
import { EventUI } from './EventUI'
import type { ButtonEntry, ComponentEntry, InstanceEntry } from './format'

const PRESS_MS = 60
/** The tap that was last heard: a button inside another one sounds alone. */
let sounded: unknown

/**
 * Takes taps. A check button changes with every tap, a radio button stays selected. The controller `button`
 * bears the look, page 1 while selected or pressed, and selects the button when code changes it.
 */
export class Button extends Component {
  mode: ButtonEntry['mode'] = 'common'
  /** Sound asset of a tap; none: silent. */
  sound: string | undefined
  private pressScale = 1
  private look: Controller | undefined
  private showing = false
  private held = false
  private _selected = false
  private _scaleX = 1
  private _scaleY = 1
  private _squeeze = 1

  protected override createDisplay(): ButtonSprite {
    return new ButtonSprite()
  }

  /** Set by code it fires no event of the button. */
  get selected(): boolean {
    return this._selected
  }
  set selected(value: boolean) {
    this._selected = !!value
    this.showState()
  }

  protected override constructed({ button }: ComponentEntry): void {
    if (button) {
      this.mode = button.mode
      this.sound = button.sound
      this.pressScale = button.press ?? 1
    }
    this.look = this.getController('button')
    // Whatever picture or text of the button is hit, the button is.
    for (let index = 0; index < this.numChildren; index++) {
      const child = this.getChildAt(index)!
      if (!(child instanceof Component)) child.displayObject.inner = true
    }
  }

  override pageChanged(controller: Controller): void {
    if (controller === this.look && !this.showing) this._selected = controller.selectedIndex > 0
    super.pageChanged(controller)
  }

  /** A finger went down on the button, or left it. */
  press(down: boolean): void {
    if (down === this.held) return
    this.held = down
    this.showState()
    if (this.pressScale !== 1) tweens.to(this, { squeeze: down ? this.pressScale : 1 }, PRESS_MS, 'quadOut')
  }

  /** What a tap does before anybody hears of it. */
  tap(event: unknown): void {
    if (this.sound && (!event || event !== sounded))
      assets.provider.playOneShotSound(`resource/${this.sound}`)
    sounded = event
    const before = this._selected
    if (this.mode !== 'common') this.selected = this.mode === 'radio' || !before
    if (this._selected === before) return
    this.openTab()
    this.event(EventUI.STATE_CHANGED, this)
  }

  private openTab(): void {
    const tab = (this.entry as InstanceEntry | undefined)?.tab
    const controller = tab && this.parent?.getController(tab.controller)
    if (!controller) return
    // A check button that is switched off leaves its page.
    if (this._selected) controller.selectedIndex = tab.page
    else controller.selectedIndex = tab.page ? 0 : 1
  }

  override tabChanged(open: boolean): void {
    this.selected = open
  }

  private showState(): void {
    if (!this.look) return
    this.showing = true
    this.look.selectedIndex = this._selected || (this.held && this.mode === 'common') ? 1 : 0
    this.showing = false
  }

  override get scaleX(): number {
    return this._scaleX
  }
  override set scaleX(value: number) {
    this._scaleX = value
    this.showScale()
  }

  override get scaleY(): number {
    return this._scaleY
  }
  override set scaleY(value: number) {
    this._scaleY = value
    this.showScale()
  }

  /** Scale on top of the button's own, around its middle. */
  get squeeze(): number {
    return this._squeeze
  }
  set squeeze(value: number) {
    this._squeeze = value
    this.showScale()
  }

  private showScale(): void {
    const { _scaleX: scaleX, _scaleY: scaleY, _squeeze: squeeze } = this
    this.displayObject.scale(scaleX * squeeze, scaleY * squeeze)
    this.shake(
      (1 - squeeze) * scaleX * this.width * (0.5 - this.pivotX),
      (1 - squeeze) * scaleY * this.height * (0.5 - this.pivotY),
    )
  }
}
