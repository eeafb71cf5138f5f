import type { Picture } from '#views'
import { theme } from '../theme'
import { darker, lighter, picture } from './svg'

/** Moments of short effects. `share` is how much of the time is over: 0 at the first moment, 1 at the last. */

const { colours, tints } = theme

/** Side of the square in which each stands, around its middle. */
export const BURST = 96
const MIDDLE = BURST / 2

type Draw = (share: number) => string

const moment = (name: string, share: number, body: string): Picture =>
  picture(
    `${name}-${share.toFixed(3)}`,
    BURST,
    BURST,
    `<g transform="translate(${MIDDLE} ${MIDDLE})">${body}</g>`,
  )

/** Fast at first, then slower. */
const out = (share: number): number => 1 - (1 - share) ** 3
const between = (share: number, from: number, to: number): number =>
  Math.min(1, Math.max(0, (share - from) / (to - from)))

const at = (angle: number, radius: number): string =>
  `${(Math.cos(angle) * radius).toFixed(1)} ${(Math.sin(angle) * radius).toFixed(1)}`

/** Around the middle, evenly, from the top on. */
const spread = <T>(count: number, make: (angle: number, index: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make((i / count) * 2 * Math.PI - Math.PI / 2, i))

const disc = (x: number, y: number, radius: number, fill: string, opacity = 1): string =>
  `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${Math.max(0, radius).toFixed(1)}" fill="${fill}" fill-opacity="${opacity.toFixed(2)}"/>`

/** With points that reach by turns far and less far. */
const jagged = (points: number, radius: number, fill: string): string => {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const reach = i % 2 ? 0.62 : i % 4 ? 0.86 : 1
    return at((i / points) * Math.PI - Math.PI / 2, radius * reach)
  })
  return `<path d="M${corners.join('L')}z" fill="${fill}" stroke="${fill}" stroke-width="4" stroke-linejoin="round"/>`
}

type Ball = readonly [x: number, y: number, radius: number]

/** Round clouds that grow together, with one dark rim and light from above. */
const cloud = (balls: readonly Ball[], colour: string, opacity: number): string => {
  const layer = (grow: number, up: number, share: number, fill: string) =>
    balls.map(([x, y, radius]) => disc(x - up, y - 1.5 * up, radius * share + grow, fill)).join('')
  const body =
    layer(2.5, 0, 1, darker(colour, 0.5)) + layer(0, 0, 1, colour) + layer(0, 2, 0.62, lighter(colour, 0.45))
  return faded(body, opacity)
}

const faded = (body: string, opacity: number): string => `<g opacity="${opacity.toFixed(2)}">${body}</g>`

const explosion: Draw = share => {
  const ball = 43 * out(between(share, -0.1, 0.4)) * (1 - 0.5 * between(share, 0.5, 0.8))
  const smoke = between(share, 0.25, 1)
  const balls = spread(8, (angle, i): Ball => {
    const far = 12 + 20 * out(smoke)
    return [Math.cos(angle) * far, Math.sin(angle) * far - 4 * smoke, (i % 2 ? 9 : 13) * (1 - 0.45 * smoke)]
  })
  const flames = [
    jagged(9, ball, colours.night),
    jagged(9, ball - 3, tints.red[1]),
    jagged(9, ball * 0.76, tints.gold[1]),
    jagged(9, ball * 0.5, tints.gold[0]),
    disc(0, 0, ball * 0.28, '#fff'),
  ]
  const smoking = smoke ? cloud(balls, '#8a8fa6', 1 - between(share, 0.65, 1.05)) : ''
  return smoking + faded(flames.join(''), 1 - between(share, 0.55, 0.78))
}

const smoke: Draw = share => {
  const rise = 26 * out(share)
  const places: readonly Ball[] = [
    [-13, 10, 13],
    [14, 12, 12],
    [0, 2, 17],
    [-8, -8, 10],
    [11, -7, 9],
  ]
  const balls = places.map(([x, y, radius], i): Ball => {
    const size = 0.45 + 0.65 * out(between(share, i * 0.06, 0.7))
    return [x * (0.6 + 0.6 * share), y + 12 - rise, radius * size]
  })
  return cloud(balls, '#c8cfdf', 1 - between(share, 0.45, 1.05))
}

const sparks: Draw = share => {
  const flash = 16 * (1 - between(share, 0, 0.4))
  const rays = spread(10, (angle, i) => {
    const reach = i % 2 ? 30 : 42
    const [head, tail] = [reach * out(share), reach * out(between(share, 0.2, 1.1))]
    const width = (i % 2 ? 6 : 8) * (1 - share ** 2)
    const line = (wide: number, colour: string) =>
      `<path d="M${at(angle, tail)}L${at(angle, head)}" stroke="${colour}" stroke-width="${wide.toFixed(1)}" stroke-linecap="round"/>`
    return line(width + 3, tints.gold[2]) + line(width, i % 2 ? '#fff' : tints.gold[0])
  })
  return rays.join('') + disc(0, 0, flash, tints.gold[0], 0.8) + disc(0, 0, flash * 0.6, '#fff')
}

const ICE = ['#e9fbff', '#8fdcff', '#3aa3e8', '#1b5fa8'] as const

const freeze: Draw = share => {
  const grown = out(between(share, 0, 0.45))
  const gone = between(share, 0.7, 1)
  const shards = spread(8, (angle, i) => {
    const length = (i % 2 ? 30 : 42) * grown
    const wide = i % 2 ? 5 : 7
    const away = 4 * gone
    const shape = `M0 0L${wide} ${-length * 0.55}L0 ${-length}L${-wide} ${-length * 0.55}z`
    const turn = (angle * 180) / Math.PI + 90
    return `<g transform="rotate(${turn.toFixed(1)}) translate(0 ${-away})"><path d="${shape}" fill="${ICE[1]}" stroke="${ICE[3]}" stroke-width="3" stroke-linejoin="round"/><path d="M0 0L${-wide} ${-length * 0.55}L0 ${-length}z" fill="${ICE[0]}"/></g>`
  })
  const core = [
    disc(0, 0, 13 * grown, ICE[3]),
    disc(0, 0, 10.5 * grown, ICE[2]),
    disc(-2, -3, 6 * grown, ICE[0]),
  ]
  const heart = faded(core.join(''), 1 - gone)
  return faded(disc(0, 0, 40 * grown, ICE[1], 0.28) + shards.join(''), 1 - gone ** 2) + heart
}

const lightning: Draw = share => {
  const bolt = 'M6-46 -14-8H-2L-10 34 18-16H5L18-46z'
  const strong = share < 0.15 || (share > 0.3 && share < 0.75)
  const fade = 1 - between(share, 0.6, 1)
  const flash = 30 * (1 - share)
  const ground = `<ellipse cy="36" rx="${(flash + 8).toFixed(1)}" ry="${(flash / 3 + 2).toFixed(1)}" fill="${tints.gold[0]}" fill-opacity="${(0.7 * fade).toFixed(2)}"/>`
  const colour = strong ? tints.gold[0] : '#fff'
  const outlined = (fill: string, width: number, edge: string) =>
    `<path d="${bolt}" fill="${fill}" stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"/>`
  const edge = strong ? tints.gold[1] : tints.blue[0]
  return ground + faded(outlined('none', 8, colours.night) + outlined(colour, 3, edge), fade)
}

const bursts = { explosion, smoke, sparks, freeze, lightning }

export type Burst = keyof typeof bursts

export const burst = (name: Burst, share: number): Picture => moment(name, share, bursts[name](share))
