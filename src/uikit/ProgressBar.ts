import { Component } from './Component'
import type { ComponentEntry } from './format'
import type { UIObject } from './UIObject'

/** Shows a share: its child `bar` grows with the value, `title` tells value and maximum until code writes there. */
export class ProgressBar extends Component {
  private bar: UIObject | undefined
  private upwards = false
  private _max = 100
  private _value = 0
  private told = ''

  /** Reads give what was written, whatever the bar can show. */
  get max(): number {
    return this._max
  }
  set max(value: number) {
    this._max = value
    this.showValue()
  }

  get value(): number {
    return this._value
  }
  set value(value: number) {
    this._value = value
    this.showValue()
  }

  /** How much of the bar is filled, 0 to 1. */
  get share(): number {
    return this._max > 0 ? Math.min(Math.max(this._value / this._max, 0), 1) : 0
  }

  protected override constructed(entry: ComponentEntry): void {
    this.bar = this.getChild('bar')
    this.upwards = entry.direction === 'up'
    this.told = this.title
    this.showValue()
  }

  protected override sizeChanged(width: number, height: number): void {
    super.sizeChanged(width, height)
    this.showBar()
  }

  protected showValue(): void {
    this.showBar()
    if (this.title !== this.told) return
    this.told = `${this._value}/${this._max}`
    this.title = this.told
  }

  private showBar(): void {
    const { bar, share } = this
    if (!bar?.entry) return
    const { place, follow } = bar.entry
    if (this.upwards) {
      const grown = this.height - this.designHeight
      const full = place[3] + (follow?.[3] ?? 0) * grown
      bar.height = full * share
      bar.y = place[1] + (follow?.[1] ?? 0) * grown + full - bar.height
    } else {
      bar.width = (place[2] + (follow?.[2] ?? 0) * (this.width - this.designWidth)) * share
    }
  }
}
