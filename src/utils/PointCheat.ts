/** Anything with a place on the map. */
export interface XY {
  readonly x: number
  readonly y: number
}

/** A point of a path. */
export class PointCheat {
  orgX = 0
  orgY = 0
  private m_x = 0
  private m_y = 0

  constructor(x = 0, y = 0) {
    this.x = x
    this.y = y
  }

  get x(): number {
    return this.m_x
  }
  set x(x: number) {
    this.m_x = this.orgX = x
  }

  get y(): number {
    return this.m_y
  }
  set y(y: number) {
    this.m_y = this.orgY = y
  }

  static createByPoint(point: XY): PointCheat {
    return new PointCheat(point.x, point.y)
  }

  static distance(a: XY, b: XY): number {
    return lengthOf(a.x - b.x, a.y - b.y)
  }

  static distanceOrg(a: PointCheat, b: PointCheat): number {
    return lengthOf(a.orgX - b.orgX, a.orgY - b.orgY)
  }
}

/** Not `Math.hypot`: engines differ in its last digit. */
const lengthOf = (dx: number, dy: number): number => Math.sqrt(dx * dx + dy * dy)
