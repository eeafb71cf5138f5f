import type { Done } from '@/engine/Callback'
import { bezierPoints, tweens } from '@/engine/Tweens'

interface Place {
  x: number
  y: number
}

/** Moves along curves. */
export class AnimationUtils {
  /** Off: things are only put at the beginning of their way. */
  static bezierEnable = false

  /**
   * Moves an object along the curve from the first to the third point, which the second one bends. The curve
   * is walked in `count` steps, of which those from `first` to `last` are made.
   */
  static animBezierLine(
    object: Place | null | undefined,
    points: readonly Readonly<Place>[],
    ms: number,
    done?: Done | null,
    first = 0,
    last = 100,
    count = 100,
  ): void {
    if (!object || points.length < 3) return
    const curve = bezierPoints(points[0], points[1], points[2], count)
    const way = curve.filter((_, index) => index >= first && index <= last)
    if (!way.length) return
    if (!AnimationUtils.bezierEnable) {
      object.x = way[0].x
      object.y = way[0].y
      return
    }
    const step = ms / count
    way.forEach(({ x, y }, index) => {
      tweens.to(object, { x, y }, step, 'linear', index === way.length - 1 ? done : null, index * step)
    })
  }
}
