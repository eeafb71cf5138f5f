import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { EventUI } from './EventUI'
import type { ComponentEntry } from './format'
import { ProgressBar } from './ProgressBar'
import { scrollTouch } from './scrollTouch'
import type { UIObject } from './UIObject'

const scratch = new Point()

/** A bar that the player sets, in whole steps, by pressing it or pulling its child `grip`. */
export class Slider extends ProgressBar {
  private grip: UIObject | undefined

  protected override constructed(entry: ComponentEntry): void {
    this.grip = this.getChild('grip')
    super.constructed(entry)
    this.on('mousedown', this, this.press)
  }

  /** The player chooses a number, not a share. */
  protected override get words(): string {
    return String(this.value)
  }

  /** The view places the grip at the end of the full bar. */
  protected override showBar(): void {
    super.showBar()
    const { grip, share } = this
    if (!grip?.entry) return
    const { place, follow } = grip.entry
    const missing = this.barLength * (1 - share)
    if (this.upwards) grip.y = place[1] + (follow?.[1] ?? 0) * (this.height - this.designHeight) + missing
    else grip.x = place[0] + (follow?.[0] ?? 0) * (this.width - this.designWidth) - missing
  }

  private press(event: StageEvent): void {
    stage.on('mousemove', this, this.pull).on('mouseup', this, this.release)
    this.pull(event)
  }

  private pull(event: StageEvent): void {
    scrollTouch.release()
    const { x, y } = this.displayObject.globalToLocal(scratch.set(event.stageX, event.stageY))
    const from = this.startOfBar()
    const way = this.upwards ? from - y : x - from
    const value = Math.round(Math.min(Math.max(way / this.barLength, 0), 1) * this.max)
    if (!this.barLength || value === this.value) return
    this.value = value
    this.event(EventUI.STATE_CHANGED, this)
  }

  private release(): void {
    stage.off('mousemove', this, this.pull).off('mouseup', this, this.release)
  }

  private startOfBar(): number {
    const bar = this.getChild('bar')
    if (!bar) return 0
    return this.upwards ? bar.y + bar.height : bar.x
  }
}
