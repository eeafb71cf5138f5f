import { type Done, tell } from '@/engine/Callback'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { STAGE, TALLEST } from '@/engine/stageSize'
import { Component } from './Component'
import type { UIObject } from './UIObject'

const inside = (target: Sprite, view: UIObject): boolean => {
  for (let at: Sprite | undefined = target; at; at = at.parent) if (at === view.displayObject) return true
  return false
}

/** What all views stand on: as large as the stage up to a limit. Pop-ups lie above everything that is on it. */
export class Root extends Component {
  /** Open pop-ups, the latest last, and those who want to hear that they closed. */
  private readonly popups: { view: UIObject; closed: Done | undefined }[] = []
  /** What waits until none is open. */
  private waiting: Done[] = []

  constructor() {
    super()
    this.name = 'root'
    this.displayObject.passThrough = true
    stage.on('resize', this, this.fit)
    this.fit()
  }

  /** In stage coordinates. */
  get middle(): Point {
    return this.displayObject.localToGlobal(new Point(this.width / 2, this.height / 2))
  }

  private fit(): void {
    this.setSize(Math.min(stage.width, STAGE.width), Math.min(stage.height, TALLEST))
  }

  /** Shows a view above all others until a press outside it, or `hidePopup`. Shown again, it is placed again. */
  showPopup(view: UIObject, x = view.x, y = view.y, closed?: Done): void {
    const known = this.indexOf(view)
    if (known >= 0) this.popups.splice(known, 1)
    this.popups.push({ view, closed })
    this.addChild(view)
    view.setXY(x, y)
    stage.on('mousedown', this, this.pressed)
  }

  /** Closes a pop-up; without a view, all of them. */
  hidePopup(view?: UIObject | null): void {
    if (view) this.close(this.indexOf(view), 1)
    else this.close(0)
  }

  /** At once, or when the last open pop-up has been read and closed. */
  afterPopups(then: Done): void {
    if (this.popups.length) this.waiting.push(then)
    else tell('no pop-up', then)
  }

  private indexOf(view: UIObject): number {
    return this.popups.findIndex(one => one.view === view)
  }

  private close(from: number, count = this.popups.length): void {
    if (from < 0) return
    for (const { view, closed } of this.popups.splice(from, count).reverse()) {
      if (view.parent === this) this.removeChild(view)
      tell('pop-up', closed)
    }
    if (this.popups.length) return
    stage.off('mousedown', this, this.pressed)
    const { waiting } = this
    this.waiting = []
    for (const then of waiting) tell('no pop-up', then)
  }

  /** A press into a pop-up closes those above it, a press elsewhere closes all. */
  private pressed(event: StageEvent): void {
    this.close(this.popups.findLastIndex(one => inside(event.target, one.view)) + 1)
  }
}

export const root = new Root()
