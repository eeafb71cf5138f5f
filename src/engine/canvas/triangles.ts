import type { Outline } from '../outlines'

/** Three corners of each, x and y. */
export type Triangles = readonly number[]

type Point = readonly [x: number, y: number]

/** A point between its neighbours. */
type Corner = readonly [former: Point, point: Point, next: Point]

/** A line that turns by less, in radians, needs no round corner. */
const SMOOTH = 0.35

/** The area within an outline: one corner after the other is cut off, each as a triangle in which no other point lies. */
export function filled(outline: Outline): Triangles {
  const points = cornersOf(outline)
  const area = points.reduce((sum, point, at) => sum + side([0, 0], points.at(at - 1)!, point), 0)
  if (area < 0) points.reverse()
  const cut: Point[] = []
  while (points.length > 2) {
    const at = points.findIndex((_, at) => canCut(cornerAt(points, at), points))
    // An outline that crosses itself may have no such corner left.
    if (at < 0) break
    cut.push(...cornerAt(points, at))
    points.splice(at, 1)
  }
  return cut.flat()
}

const cornerAt = (points: readonly Point[], at: number): Corner => [
  points.at(at - 1)!,
  points[at],
  points[(at + 1) % points.length],
]

const canCut = ([former, point, next]: Corner, points: readonly Point[]): boolean =>
  side(former, point, next) >= 0 &&
  !points.some(
    other => side(former, point, other) > 0 && side(point, next, other) > 0 && side(next, former, other) > 0,
  )

/** Above 0 if a point lies to the right of the way from one to another, below 0 if to the left. */
const side = (from: Point, to: Point, point: Point): number =>
  (to[0] - from[0]) * (point[1] - from[1]) - (to[1] - from[1]) * (point[0] - from[0])

/** A line along an outline, with round corners. Half of it lies outside. */
export function lined(outline: Outline, width: number): Triangles {
  const points = cornersOf(outline)
  const bends = points.map((_, at) => bendAt(cornerAt(points, at), width / 2))
  return bends.flatMap(({ left, right }, at) => {
    const next = bends[(at + 1) % bends.length]
    const [from, to] = [left.at(-1)!, right.at(-1)!]
    return [
      ...fan([right[0], ...left]),
      ...fan([left[0], ...right]),
      ...fan([from, next.left[0], next.right[0], to]),
    ].flat()
  })
}

/** Without those that lie on their neighbour, as the ends of curves do. */
function cornersOf(outline: Outline): Point[] {
  const points: Point[] = []
  for (let at = 0; at < outline.length; at += 2) points.push([outline[at], outline[at + 1]])
  return points.filter(([x, y], at) => {
    const [formerX, formerY] = points.at(at - 1)!
    return Math.hypot(x - formerX, y - formerY) > 0.001
  })
}

/** The edges of a line where it turns. The outer one goes around the corner. */
function bendAt(
  [former, point, next]: Corner,
  reach: number,
): { left: readonly Point[]; right: readonly Point[] } {
  const from = Math.atan2(point[1] - former[1], point[0] - former[0])
  const to = Math.atan2(next[1] - point[1], next[0] - point[0])
  const turn = Math.atan2(Math.sin(to - from), Math.cos(to - from))
  /** Beside the line, left of its way if the reach is positive. */
  const beside = (way: number, reach: number): Point => [
    point[0] + Math.sin(way) * reach,
    point[1] - Math.cos(way) * reach,
  ]
  const middle = from + turn / 2
  const far = reach / Math.cos(turn / 2)
  if (Math.abs(turn) < SMOOTH) return { left: [beside(middle, far)], right: [beside(middle, -far)] }
  const steps = Math.ceil(Math.abs(turn) / SMOOTH)
  const round = (reach: number): Point[] =>
    Array.from({ length: steps + 1 }, (_, at) => beside(from + (turn * at) / steps, reach))
  return turn > 0
    ? { left: round(reach), right: [beside(middle, -far)] }
    : { left: [beside(middle, far)], right: round(-reach) }
}

/** Triangles that all begin at the first point. */
const fan = (points: readonly Point[]): Point[] =>
  points.slice(2).flatMap((point, at) => [points[0], points[at + 1], point])
