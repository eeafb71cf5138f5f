import { darker, lighter } from './svg'

/**
 * What short films are drawn with, around their middle. Nothing here reads the icons, so that a page can load whatever
 * needs only this.
 */

/** One moment. `share` is how much of the time is over: 0 at the first moment, 1 at the last. */
export type Draw = (share: number) => string

export const moved = (body: string, x: number, y: number, scale = 1, turn = 0): string =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)}) scale(${Math.max(scale, 0.01).toFixed(2)})">${body}</g>`

/** A shape with a dark rim, so that it shows on grass and on sand. */
export const rimmed = (path: string, fill: string, rim = darker(fill, 0.55)): string =>
  `<path d="${path}" fill="${fill}" stroke="${rim}" stroke-width="3" stroke-linejoin="round" paint-order="stroke"/>`

export const oval = (width: number, height: number, colour: string, thick: number): string =>
  `<ellipse rx="${width.toFixed(1)}" ry="${height.toFixed(1)}" fill="none" stroke="${colour}" stroke-width="${thick.toFixed(1)}"/>`

/** A tongue of fire that stands on 0, 0 and is 30 high. */
export const flame = (): string => {
  const tongue = 'M0 0C-12 0-14-12-7-19-6-15-4-15-4-16-5-22-1-28 3-30 2-23 12-19 11-9 11-3 6 0 0 0z'
  return rimmed(tongue, '#ff6a1f') + moved(`<path d="${tongue}" fill="#ffd23e"/>`, 0, -1, 0.6)
}

/** Its point is up. */
export const drop = (colour: string): string =>
  rimmed('M0-9C3-4 6-1 6 3A6 6 0 0 1-6 3C-6-1-3-4 0-9z', colour) + disc(-2, 2, 1.8, '#fff', 0.8)

export const heart = (colour: string): string =>
  rimmed('M0 9C-14 0-10-9-4.5-9-2-9 0-7 0-5 0-7 2-9 4.5-9 10-9 14 0 0 9z', colour) +
  disc(-5, -4.5, 1.8, '#fff', 0.8)

/** Fast at first, then slower. */
export const out = (share: number): number => 1 - (1 - share) ** 3
export const between = (share: number, from: number, to: number): number =>
  Math.min(1, Math.max(0, (share - from) / (to - from)))

export const at = (angle: number, radius: number): string =>
  `${(Math.cos(angle) * radius).toFixed(1)} ${(Math.sin(angle) * radius).toFixed(1)}`

/** Around the middle, evenly, from the top on. */
export const spread = <T>(count: number, make: (angle: number, index: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make((i / count) * 2 * Math.PI - Math.PI / 2, i))

export const disc = (x: number, y: number, radius: number, fill: string, opacity = 1): string =>
  `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${Math.max(0, radius).toFixed(1)}" fill="${fill}" fill-opacity="${opacity.toFixed(2)}"/>`

/** With points that reach by turns far and less far. */
export const jagged = (points: number, radius: number, fill: string): string => {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const reach = i % 2 ? 0.62 : i % 4 ? 0.86 : 1
    return at((i / points) * Math.PI - Math.PI / 2, radius * reach)
  })
  return `<path d="M${corners.join('L')}z" fill="${fill}" stroke="${fill}" stroke-width="4" stroke-linejoin="round"/>`
}

export type Ball = readonly [x: number, y: number, radius: number]

/** Round clouds that grow together, with one dark rim and light from above. */
export const cloud = (balls: readonly Ball[], colour: string, opacity: number): string => {
  const layer = (grow: number, up: number, share: number, fill: string) =>
    balls.map(([x, y, radius]) => disc(x - up, y - 1.5 * up, radius * share + grow, fill)).join('')
  const body =
    layer(2.5, 0, 1, darker(colour, 0.5)) + layer(0, 0, 1, colour) + layer(0, 2, 0.62, lighter(colour, 0.45))
  return faded(body, opacity)
}

export const faded = (body: string, opacity: number): string =>
  `<g opacity="${opacity.toFixed(2)}">${body}</g>`
