import { browser } from './browser'
import { clock } from './clock'
import { guarded, report } from './report'
import { timer } from './Timer'
import { tweens } from './Tweens'

/** Something that moves by itself: a transition, a film strip, a skeleton. */
export interface Animated {
  /** Moves on by the milliseconds since its last turn, or since it was added; called once a frame. */
  advance(delta: number): void
}

const NO_ARGS: readonly unknown[] = []
/** Half rate leaves out the animation frames that come sooner than this after the last one it took. */
const HALF_RATE_GAP = 1000 / 30 - 4

/**
 * Runs the frames: due timers; tweens; animations; end-of-frame calls; drawing. In a browser its animation
 * frames drive the loop after `start`; a test calls `step`.
 */
export class FrameLoop {
  /** About 30 frames a second instead of all that the display offers. */
  halfRate = false
  /** Draws the stage; set by whoever can. */
  draw: (() => void) | undefined
  /** When the present frame began, by the engine's clock: asking that one takes longer. */
  now = clock.now()

  /** In order of joining; one that leaves makes a gap until the next round is over. */
  private readonly members: (Animated | undefined)[] = []
  /** When each had its last turn: side by side, as a battle has a hundred of them. */
  private readonly since: number[] = []
  private started = false
  private lastStep = Number.NEGATIVE_INFINITY

  /** Gives a turn in every frame until `remove`. Adding again changes nothing. */
  add(animated: Animated): void {
    if (this.members.includes(animated)) return
    this.members.push(animated)
    this.since.push(clock.now())
  }

  remove(animated: Animated): void {
    const place = this.members.indexOf(animated)
    if (place >= 0) this.members[place] = undefined
  }

  /** Runs one frame. */
  step(now = clock.now()): void {
    this.now = now
    timer.runDue(now)
    tweens.advance(now)
    this.animate(now)
    timer.runFrameEnd()
    if (this.draw) guarded('drawing', this.draw, undefined, NO_ARGS)
  }

  /** Lets the browser's animation frames drive the loop. */
  start(): void {
    if (this.started) return
    this.started = true
    browser.onAnimationFrame(this.tick)
  }

  private animate(now: number): void {
    const { members, since } = this
    const count = members.length
    for (let at = 0; at < count; at++) {
      // It may have been added since the frame began.
      const delta = Math.max(0, now - since[at])
      since[at] = now
      try {
        members[at]?.advance(delta)
      } catch (error) {
        report.error('animation', error)
      }
    }
    this.closeGaps()
  }

  private closeGaps(): void {
    const { members, since } = this
    let kept = members.indexOf(undefined)
    if (kept < 0) return
    for (let at = kept; at < members.length; at++) {
      if (!members[at]) continue
      members[kept] = members[at]
      since[kept++] = since[at]
    }
    members.length = since.length = kept
  }

  private readonly tick = (): void => {
    browser.onAnimationFrame(this.tick)
    const now = clock.now()
    if (this.halfRate && now - this.lastStep < HALF_RATE_GAP) return
    this.lastStep = now
    this.step(now)
  }
}

export const frameLoop = new FrameLoop()
