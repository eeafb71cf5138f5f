export interface MapPoint {
  x: number
  y: number
}

/** A way over the map, from where monsters appear to their goal. Places on it are distances from its start. */
export class MonsterPath {
  readonly length: number
  /** Of each segment: how long it is, and the distance at which it ends. */
  private readonly lengths: number[] = []
  private readonly ends: number[] = []

  constructor(readonly points: readonly MapPoint[]) {
    let total = 0
    for (let i = 1; i < points.length; i++) {
      const dx = points[i].x - points[i - 1].x
      const dy = points[i].y - points[i - 1].y
      const length = Math.sqrt(dx * dx + dy * dy)
      total += length
      this.lengths.push(length)
      this.ends.push(total)
    }
    this.length = total
  }

  /** Of the last point that lies not beyond a distance. */
  indexAt(distance: number): number {
    const { ends } = this
    let i = 0
    while (i < ends.length && ends[i] <= distance) i++
    return i
  }

  /** Puts a point at a distance. Before its start the path goes on straight; beyond its end it doesn't. */
  place<Point extends MapPoint>(point: Point, distance: number): Point {
    const { points, ends } = this
    const i = this.indexAt(distance)
    if (i === ends.length) {
      point.x = points[i]?.x ?? 0
      point.y = points[i]?.y ?? 0
      return point
    }
    const share = 1 - (ends[i] - distance) / this.lengths[i]
    point.x = points[i].x + (points[i + 1].x - points[i].x) * share
    point.y = points[i].y + (points[i + 1].y - points[i].y) * share
    return point
  }
}

export const NO_PATH = new MonsterPath([])
