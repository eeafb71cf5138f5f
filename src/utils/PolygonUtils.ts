import type { XY } from './PointCheat'

const LAST_DIGITS = 1e-6

/** Turned rectangles, and what lies in them. */
export class PolygonUtils {
  /** For looks only: engines differ in the last digit of a sine. A battle decides by `getPointsFromDirection`. */
  static getPointsFromPostionAndDegrees(
    x: number,
    y: number,
    degrees: number,
    width: number,
    length: number,
  ): XY[] {
    const angle = (degrees / 180) * Math.PI
    return PolygonUtils.getPointsFromDirection(x, y, Math.cos(angle), Math.sin(angle), width, length)
  }

  /** The corners of a strip that begins at x, y and runs the way of dx, dy; without a way, to the right. */
  static getPointsFromDirection(
    x: number,
    y: number,
    dx: number,
    dy: number,
    width: number,
    length: number,
  ): XY[] {
    const size = Math.sqrt(dx * dx + dy * dy)
    const alongX = size ? dx / size : 1
    const alongY = size ? dy / size : 0
    const corner = (along: number, across: number): XY => ({
      x: x + along * alongX - across * alongY,
      y: y + along * alongY + across * alongX,
    })
    return [
      corner(length, width / 2),
      corner(length, -width / 2),
      corner(0, -width / 2),
      corner(0, width / 2),
    ]
  }

  /** For convex polygons of either winding. Edges count as inside, also where a last digit is lost. */
  static InsidePolygon4(points: readonly XY[], count: number, x: number, y: number): boolean {
    let isLeftOfOne = false
    let isRightOfOne = false
    for (let i = 0; i < count; i++) {
      const from = points[(i || count) - 1]
      const to = points[i]
      const cross = (x - from.x) * (to.y - from.y) - (y - from.y) * (to.x - from.x)
      if (cross > LAST_DIGITS) isLeftOfOne = true
      else if (cross < -LAST_DIGITS) isRightOfOne = true
    }
    return !(isLeftOfOne && isRightOfOne)
  }
}
