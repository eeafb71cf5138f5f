import { theme } from '../theme'
import { thing } from './cutout'
import {
  at,
  type Ball,
  between,
  cloud,
  type Draw,
  disc,
  faded,
  flame,
  jagged,
  moved,
  out,
  oval,
  rimmed,
  spread,
} from './strokes'

/** What bursts over several monsters, in a square of 96 points. */

const { colours, tints } = theme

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

/** A funnel of wind that rises, turns and blows away. Whom it has caught shows through. */
const whirlwind: Draw = share => {
  const grown = out(between(share, -0.1, 0.3))
  const coils = [0, 1, 2, 3, 4, 5].map(i => {
    const wide = (9 + 6 * i) * grown
    const phase = share * 4 * Math.PI + i * 1.1
    const dashes = `stroke-dasharray="${(wide * 3.4).toFixed(1)} ${(wide * 1.1).toFixed(1)}" stroke-dashoffset="${(phase * wide).toFixed(1)}" stroke-linecap="round"`
    const coil =
      oval(wide, wide * 0.28, '#2273c9', 7) + oval(wide, wide * 0.28, i % 2 ? '#fff' : '#a8e6ff', 4)
    return moved(`<g ${dashes}>${coil}</g>`, Math.sin(phase) * 3, 26 - 11 * i * grown)
  })
  return faded(coils.join(''), 0.75 * (1 - between(share, 0.7, 1.05)))
}

/** A rocket's end: a white flash, a wave, and black smoke. */
const blast: Draw = share => {
  const far = out(share)
  const balls = spread(
    6,
    (angle, i): Ball => [
      Math.cos(angle) * 22 * far,
      Math.sin(angle) * 16 * far - 12 * share,
      (i % 2 ? 12 : 16) * (0.5 + 0.5 * far),
    ],
  )
  const wave = faded(oval(45 * far, 45 * far, '#fff', 6 * (1 - share)), 1 - share)
  const fire = 34 * out(between(share, -0.1, 0.25)) * (1 - between(share, 0.3, 0.7))
  const ball =
    disc(0, 0, fire, tints.red[1]) + disc(0, 0, fire * 0.82, tints.gold[1]) + disc(0, 0, fire * 0.55, '#fff')
  return wave + cloud(balls, '#4d4f66', 1 - between(share, 0.55, 1.05)) + ball
}

/** Spikes of rock shoot out of the ground. */
const quake: Draw = share => {
  const up = out(between(share, -0.05, 0.3)) * (1 - between(share, 0.7, 1.05))
  const spike = `${rimmed('M-9 0-3-30 4-24 10 0z', '#b98a56')}<path d="M-9 0-3-30 0 0z" fill="#e3bd8a"/>`
  const spikes = [
    [-14, 16, 1],
    [15, 15, 1.15],
    [-30, 26, 0.75],
    [31, 26, 0.7],
    [0, 31, 0.6],
  ]
  const wave = faded(oval(44 * out(share), 17 * out(share), '#7a4f26', 6), 1 - share)
  return moved(wave, 0, 24) + spikes.map(([x, y, size]) => moved(spike, x, y, size * up, x * 0.7)).join('')
}

const flames: Draw = share => {
  const tongues = [
    [0, 16, 1.6],
    [-22, 22, 1],
    [22, 23, 1.1],
    [-9, 30, 0.7],
    [11, 31, 0.6],
  ]
  return tongues
    .map(([x, y, size], i) => {
      const life = between(share, i * 0.05 - 0.1, 0.85 + i * 0.04)
      return moved(
        flame(),
        x * (0.6 + 0.5 * life),
        y - 14 * life ** 2,
        size * Math.sin(life * Math.PI) ** 0.6,
        Math.sin(share * 14 + i) * 9,
      )
    })
    .join('')
}

/** It comes out of the sky on the right, and bursts where it lands. */
const landing =
  (icon: string, burst: Draw): Draw =>
  share => {
    const above = 1 - between(share, 0, 0.3)
    return above ? moved(thing(icon, 42), 28 * above, -28 * above) : burst(between(share, 0.3, 1))
  }

const meteor = landing('comet', blast)
const pears = landing('pear', quake)
const boulder = landing('rock', quake)

export default {
  explosion,
  sparks,
  freeze,
  lightning,
  whirlwind,
  blast,
  quake,
  flames,
  meteor,
  pears,
  boulder,
}
