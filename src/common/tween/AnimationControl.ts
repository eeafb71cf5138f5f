import { type Done, tell } from '@/engine/Callback'
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { settingOf } from '@/globals/settings'
import type { ProgressBar } from '@/uikit/ProgressBar'
import type { TextField } from '@/uikit/TextField'
import { StringUtils } from '@/utils/StringUtils'
import { single } from '@/utils/single'

/** Milliseconds between two values: 24 are shown in a second. */
const FRAME = 42

/** Counts numbers and fills bars before the player's eyes, one of each kind at a time. */
export class AnimationControl {
  static readonly getInstance = single(() => new AnimationControl())

  number_playing = false
  progress_playing = false

  /**
   * Counts a text from one number to another, in whole numbers; `format` can put words around them. How many
   * values there are follows from the seconds and the milliseconds for each. While one text counts, another
   * keeps what it shows.
   */
  animNumberChange(
    text: Pick<TextField, 'text'>,
    start: number,
    target: number,
    seconds = 1,
    stepMs = FRAME,
    format = '',
  ): void {
    if (this.number_playing || target === start) return
    const steps = Math.ceil((1000 * seconds) / stepMs)
    const step = stepOf(target - start, steps)
    this.number_playing = true
    later(steps, at => {
      const value = at === steps ? target : upTo(target, start + at * step, step)
      const whole = withCommas(Math.floor(value))
      text.text = format ? StringUtils.formatAnd(format, whole) : whole
      if (at === steps) this.number_playing = false
    })
  }

  /** Fills a bar from one value to a higher one, then tells. One that isn't higher is shown and told at once. */
  animProgressValue(
    bar: Pick<ProgressBar, 'value'>,
    start: number,
    target: number,
    done?: Done | null,
    force = false,
  ): void {
    if (this.progress_playing && !force) return
    if (target <= start) {
      bar.value = target
      tell('progress', done)
      return
    }
    const steps = Math.max(1, Math.ceil(Number(settingOf('userInfo_numChange_totalTime') ?? 0) / FRAME))
    const step = Math.ceil((target - start) / steps)
    const last = Math.ceil((target - start) / step)
    this.progress_playing = true
    later(last, at => {
      bar.value = Math.min(start + at * step, target)
      if (at < last) return
      this.progress_playing = false
      tell('progress', done)
    })
  }
}

/** Shows the values 0 to `last`, one after the other. */
function later(last: number, show: (at: number) => void): void {
  for (let at = 0; at <= last; at++) timer.once(at * FRAME, undefined, () => show(at))
}

/** What one of so many steps adds; never nothing. */
function stepOf(change: number, steps: number): number {
  const step = Number((change / steps).toFixed(5))
  return step || Math.sign(change)
}

/** A value on its way to the target, not beyond it. */
const upTo = (target: number, value: number, step: number): number =>
  step > 0 ? Math.min(value, target) : Math.max(value, target)
