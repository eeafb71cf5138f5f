import { outOf } from '@/engine/text/withCommas'
import { Component } from './Component'
import type { ComponentEntry } from './format'
import type { UIObject } from './UIObject'

/** Shows a share: its child `bar` grows with the value, `title` tells value and maximum until code writes there. */
export class ProgressBar extends Component {
  private bar: UIObject | undefined
  protected upwards = false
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
    this.told = this.words
    this.title = this.told
  }

  /** What has begun doesn't count yet. A sum of fractions may lie a hair below a whole number. */
  protected get words(): string {
    return outOf(Math.floor(this._value + 1e-6), this._max)
  }

  /** Length of the full bar. */
  protected get barLength(): number {
    if (!this.bar?.entry) return 0
    const { place, follow } = this.bar.entry
    return this.upwards
      ? place[3] + (follow?.[3] ?? 0) * (this.height - this.designHeight)
      : place[2] + (follow?.[2] ?? 0) * (this.width - this.designWidth)
  }

  protected showBar(): void {
    const { bar, share, barLength } = this
    if (!bar?.entry) return
    if (this.upwards) {
      const { place, follow } = bar.entry
      bar.height = barLength * share
      bar.y = place[1] + (follow?.[1] ?? 0) * (this.height - this.designHeight) + barLength - bar.height
    } else {
      bar.width = barLength * share
    }
  }
}
