/*
 * Measures how far apart two places are without taking a root: one formula works on bare
 * coordinates, two adapters feed it from objects with x and y, and the class offers these under a
 * name for each pairing.
 */
import type { XY } from './PointCheat'

const squared = (x1: number, y1: number, x2: number, y2: number): number =>
  (x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2)
const between = (a: XY, b: XY): number => squared(a.x, a.y, b.x, b.y)
const toXY = (a: XY, x: number, y: number): number => squared(a.x, a.y, x, y)

/** Squared distances, and ranges that include their edge. */
export class DistanceUtils {
  /**
   * Compare the result only with another square: a limit of 5 has to be written as 25.
   */
  static readonly getXY_XYDistanceX2 = squared
  static readonly getDisplayObj_DisplayObjDistanceX2 = between
  static readonly getDisplayObj_PointDistanceX2 = between
  static readonly getDisplayObj_XYDistanceX2 = toXY
  static readonly getVORole_PointDistanceX2 = between
  static readonly getVORole_PointCheatDistanceX2 = between
  static readonly getVORole_XYDistanceX2 = toXY
  static readonly getVORole_VORoleDistanceX2 = between
  static readonly getPointCheat_PointCheatDistanceX2 = between

  static checkIsRangeByXY(x1: number, y1: number, x2: number, y2: number, range: number): boolean {
    // Squaring drops the sign, so a range of -5 reaches as far as 5. From (0, 0) to (3, 4) the sum
    // is 9 + 16 = 25: range 5 covers it, 4.9 with its 24.01 does not.
    return range * range >= squared(x1, y1, x2, y2)
  }

  static checkIsRangeByVORole_VORole(a: XY, b: XY, range: number): boolean {
    return range * range >= between(a, b)
  }

  static checkIsRangeByVORole_XY(role: XY, x: number, y: number, range: number): boolean {
    return range * range >= toXY(role, x, y)
  }
}
