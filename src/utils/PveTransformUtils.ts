import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'

/** Brings points from the battle's display to that of the UI and back. Whoever gets one gives it back by `recover`. */
export class PveTransformUtils {
  /** A point of a battle sprite in the space of a UI sprite; without one, on the stage. */
  static TransformStageToUI(target: Sprite | undefined | null, sprite: Sprite, x = 0, y = 0): Point {
    const point = sprite.localToGlobal(Point.create(x, y))
    return target ? target.globalToLocal(point) : point
  }

  /** A point of a UI sprite in the space of a battle sprite. */
  static TransformUIToStage(source: Sprite, sprite: Sprite, x = 0, y = 0): Point {
    return PveTransformUtils.TransformStageToUI(sprite, source, x, y)
  }
}
