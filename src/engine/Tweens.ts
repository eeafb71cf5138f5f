import { type Done, tell } from './Callback'
import { clock } from './clock'
import { type Ease, eases } from './ease'
import { Point } from './Point'
import { Round } from './Round'
import { report } from './report'

/** A movement under way; a handle for `finish`. */
export interface Tween {
  readonly target: any
  readonly goal: Readonly<Record<string, number>>
  /** Values at the start, read when the delay is over. */
  from: Record<string, number> | undefined
  readonly starts: number
  readonly ms: number
  readonly ease: Ease
  readonly done: Done | undefined | null
}

/** Moves numeric properties of anything over time. Several movements of one target run side by side. */
export class Tweens {
  private readonly running = new Round<Tween>()

  /**
   * Moves `target` to the given values, which it reaches exactly; then calls `done`, also where there is nothing
   * to move. Times in milliseconds.
   */
  to(
    target: object | undefined | null,
    goal: Record<string, number>,
    ms: number,
    ease: Ease = 'linear',
    done?: Done | null,
    delay = 0,
  ): Tween {
    const starts = clock.now() + delay
    const tween: Tween = { target: target ?? {}, goal, from: undefined, starts, ms, ease, done }
    this.running.join(tween)
    return tween
  }

  /** Stops all movements of a target where they are, without `done`. */
  clearAll(target: unknown): void {
    for (const tween of this.running.list) if (tween.target === target) this.running.leave(tween)
  }

  /** Sets the end values and calls `done`, at once. Does nothing when the movement is over or stopped. */
  finish(tween: Tween | undefined | null): void {
    if (!tween || !this.running.has(tween)) return
    this.running.leave(tween)
    this.set(tween, 1)
    tell('tween', tween.done)
  }

  /** Moves everything on. The frame loop calls it once a frame. */
  advance(now: number): void {
    const { list } = this.running
    for (let at = 0; at < list.length; at++) {
      const tween = list[at]
      if (now < tween.starts || !this.running.has(tween)) continue
      const share = tween.ms > 0 ? (now - tween.starts) / tween.ms : 1
      // A target that fails would fail in every frame: its movement ends here, and `done` still comes.
      if (share >= 1 || !this.set(tween, share)) this.finish(tween)
    }
  }

  private set(tween: Tween, share: number): boolean {
    const { target, goal } = tween
    try {
      tween.from ??= startValues(target, goal)
      const way = eases[tween.ease](share)
      for (const key in goal)
        target[key] = share === 1 ? goal[key] : tween.from[key] + (goal[key] - tween.from[key]) * way
      return true
    } catch (error) {
      report.error('tween', error)
      return false
    }
  }
}

function startValues(target: any, goal: Readonly<Record<string, number>>): Record<string, number> {
  const from: Record<string, number> = {}
  for (const key in goal) from[key] = Number(target[key]) || 0
  return from
}

/** `count` points of the quadratic curve from `start` to `end`, both included. */
export function bezierPoints(
  start: Readonly<{ x: number; y: number }>,
  control: Readonly<{ x: number; y: number }>,
  end: Readonly<{ x: number; y: number }>,
  count: number,
): Point[] {
  return Array.from({ length: count }, (_, index) => {
    const t = count > 1 ? index / (count - 1) : 1
    const along = (axis: 'x' | 'y'): number =>
      (1 - t) ** 2 * start[axis] + 2 * t * (1 - t) * control[axis] + t * t * end[axis]
    return new Point(along('x'), along('y'))
  })
}

export const tweens = new Tweens()
