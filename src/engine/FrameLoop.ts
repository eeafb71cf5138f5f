import { browser } from './browser'
import { clock } from './clock'
import { Round } from './Round'
import { guarded, report } from './report'
import { timer } from './Timer'
import { tweens } from './Tweens'

/** Something that moves by itself: a transition, a film strip, a skeleton. */
export interface Animated {
  /** Moves on by the milliseconds since its last turn, or since it was added; called once a frame. */
  advance(delta: number): void
}

interface Turn {
  /** None: it has been removed. */
  animated: Animated | undefined
  /** Time of the last turn. */
  since: number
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

  private readonly turns = new Round<Turn>()
  private readonly turnOf = new Map<Animated, Turn>()
  private started = false
  private lastStep = Number.NEGATIVE_INFINITY

  /** Gives a turn in every frame until `remove`. Adding again changes nothing. */
  add(animated: Animated): void {
    if (this.turnOf.has(animated)) return
    const turn = { animated, since: clock.now() }
    this.turnOf.set(animated, turn)
    this.turns.join(turn)
  }

  remove(animated: Animated): void {
    const turn = this.turnOf.get(animated)
    if (!turn) return
    turn.animated = undefined
    this.turnOf.delete(animated)
    this.turns.leave(turn)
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
    const { list } = this.turns
    for (let at = 0; at < list.length; at++) {
      const turn = list[at]
      const { animated } = turn
      if (!animated) continue
      // It may have been added since the frame began.
      const delta = Math.max(0, now - turn.since)
      turn.since = now
      try {
        animated.advance(delta)
      } catch (error) {
        report.error('animation', error)
      }
    }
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
