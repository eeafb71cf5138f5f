import earcut from 'earcut'
import type { Outline } from '../outlines'

/** Three corners of each, x and y. */
export type Triangles = readonly number[]

type Point = readonly [x: number, y: number]

/** A line that turns by less, in radians, needs no round corner. */
const SMOOTH = 0.35

/** What lies within an outline. */
export const filled = (outline: Outline): Triangles =>
  earcut(outline).flatMap(corner => [outline[corner * 2], outline[corner * 2 + 1]])

/** A line along an outline, with round corners. Half of it lies outside. */
export function lined(outline: Outline, width: number): Triangles {
  const points = cornersOf(outline)
  const bends = points.map((point, at) =>
    bendAt(points.at(at - 1)!, point, points[(at + 1) % points.length], width / 2),
  )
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
  former: Point,
  point: Point,
  next: Point,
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
