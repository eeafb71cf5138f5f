/** The corners of a shape: x0, y0, x1, y1, ... */
export type Outline = readonly number[]

/** An ellipse around a point. */
export const ellipse = (x: number, y: number, radiusX: number, radiusY: number): Outline =>
  [0, 1, 2, 3].flatMap(quarter => arc(x, y, radiusX, radiusY, quarter))

export function rectangle(x: number, y: number, width: number, height: number, radius = 0): Outline {
  const [right, bottom] = [x + width, y + height]
  const round = Math.min(radius, width / 2, height / 2)
  if (!round) return [x, y, right, y, right, bottom, x, bottom]
  return [
    ...arc(right - round, bottom - round, round, round, 0),
    ...arc(x + round, bottom - round, round, round, 1),
    ...arc(x + round, y + round, round, round, 2),
    ...arc(right - round, y + round, round, round, 3),
  ]
}

/** A quarter of an ellipse. The first one begins at the right and ends below, as clocks go. */
function arc(x: number, y: number, radiusX: number, radiusY: number, quarter: number): number[] {
  const steps = stepsOf(radiusX + radiusY)
  const points: number[] = []
  for (let at = 0; at <= steps; at++) {
    const angle = ((quarter + at / steps) * Math.PI) / 2
    points.push(x + Math.cos(angle) * radiusX, y + Math.sin(angle) * radiusY)
  }
  return points
}

/** So many that nobody sees corners on a quarter of a curve. */
const stepsOf = (width: number): number => Math.ceil(2.3 * Math.sqrt(width))
