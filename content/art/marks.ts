import type { Picture } from '#views'
import { type Quality, type Tint, theme } from '../theme'
import { gradient, lighter, picture } from './svg'

/** Signs that say what a button does, and the small marks on cells. Drawn in a square of 32. */

const { colours, tints } = theme

const lines = {
  left: 'M19.5 8 11 16l8.5 8',
  right: 'M12.5 8 21 16l-8.5 8',
  up: 'M8 19.5 16 11l8 8.5',
  down: 'M8 12.5 16 21l8-8.5',
  cross: 'M9.5 9.5l13 13M22.5 9.5l-13 13',
  plus: 'M16 7.5v17M7.5 16h17',
  minus: 'M7.5 16h17',
  check: 'M7.5 16.5l6 6.5L25 10',
  info: 'M16 15v8.5M16 8.6v.1',
  swap: 'M7 12h17l-5-5M25 20.5H8l5 5',
} as const

export type Mark = keyof typeof lines

/** White with a dark edge: reads on every colour. */
export function mark(name: Mark, size = 36, colour: string = colours.white): Picture {
  const line = (width: number, stroke: string, y = 0) =>
    `<path d="${lines[name]}" transform="translate(0 ${y})" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`
  const body = line(9.5, colours.night) + line(9.5, colours.night, 1.4) + line(5, colour)
  return scaled(`mark-${name}-${size}-${colour}`, size, body)
}

const scaled = (key: string, size: number, body: string) =>
  picture(key, size, size, `<g transform="scale(${size / 32})">${body}</g>`)

const starPath =
  'M16 3.2c.9 0 1.5.6 1.9 1.4l2.7 5.7 6.2.9c1.9.3 2.6 2.3 1.3 3.7l-4.5 4.5 1.05 6.3c.3 1.9-1.5 3.1-3.1 2.25L16 25l-5.55 2.95c-1.6.85-3.4-.35-3.1-2.25l1.05-6.3-4.5-4.5c-1.3-1.4-.6-3.4 1.3-3.7l6.2-.9 2.7-5.7c.4-.8 1-1.4 1.9-1.4z'

/** Merge levels, forge levels, gems. */
export function star(tint: 'gold' | 'purple' | 'red' | 'blue' | 'grey' = 'gold', size = 28): Picture {
  const [top, body, lip] = tints[tint]
  const drawing = [
    `<defs>${gradient('star', lighter(top, 0.35), body)}</defs>`,
    `<path d="${starPath}" fill="${colours.night}" stroke="${colours.night}" stroke-width="4.5" stroke-linejoin="round"/>`,
    `<path d="${starPath}" fill="${lip}"/>`,
    `<path d="${starPath}" transform="translate(1.3 .6) scale(.92)" fill="url(#star)"/>`,
  ]
  return scaled(`star-${tint}-${size}`, size, drawing.join(''))
}

/** Something new waits here. */
export function redPoint(size = 30): Picture {
  const body = [
    `<circle cx="16" cy="16.8" r="14.5" fill="${colours.nightDeep}" fill-opacity=".35"/>`,
    `<circle cx="16" cy="15.5" r="14.5" fill="#fff"/>`,
    `<circle cx="16" cy="15.5" r="11" fill="${tints.red[2]}"/>`,
    `<circle cx="16" cy="14.8" r="10.4" fill="${colours.redPoint}"/>`,
    `<ellipse cx="16" cy="9.8" rx="5.8" ry="2.9" fill="#fff" fill-opacity=".45"/>`,
  ]
  return { ...scaled(`red-point-${size}`, size, body.join('')), isMark: true }
}

function disc(tint: Tint): string {
  const [top, body, lip] = tints[tint]
  return [
    `<defs>${gradient('disc', top, body)}</defs>`,
    `<circle cx="16" cy="16" r="15" fill="${colours.night}"/>`,
    `<circle cx="16" cy="16" r="13" fill="${lip}"/>`,
    `<circle cx="16" cy="15" r="12.5" fill="url(#disc)"/>`,
  ].join('')
}

/** Done: a green disc with a tick. */
export function done(size = 44): Picture {
  const drawing = [
    disc('green'),
    `<path d="M9.5 15.5l4.5 4.8L22.5 10.8" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
  ]
  return { ...scaled(`done-${size}`, size, drawing.join('')), isMark: true }
}

/** Little arrow of a bubble that points at what it explains. */
export const pointer = (direction: 'up' | 'down', ground: 'dark' | 'light' = 'light'): Picture => {
  const turn = direction === 'up' ? '' : ' transform="rotate(180 16 9)"'
  const edge = `<path d="M2 18 14 3a2.6 2.6 0 0 1 4 0l12 15z" fill="${ground === 'light' ? colours.night : colours.nightDeep}" fill-opacity="${ground === 'light' ? 1 : 0.86}"/>`
  const face = ground === 'light' ? `<path d="M6 18 16 5.5 26 18z" fill="${colours.paper}"/>` : ''
  return picture(`pointer-${direction}-${ground}`, 32, 18, `<g${turn}>${edge}${face}</g>`)
}

/** Small gem shape in the colour of a quality: worn equipment or odds at a glance. */
export function qualityMark(quality: Quality, size = 20): Picture {
  const colour = theme.quality[quality]
  const body = [
    `<defs>${gradient('gem', lighter(colour, 0.5), colour)}</defs>`,
    `<rect x="6" y="6" width="20" height="20" rx="4" transform="rotate(45 16 16)" fill="${colours.night}"/>`,
    `<rect x="9.5" y="9.5" width="13" height="13" rx="2" transform="rotate(45 16 16)" fill="url(#gem)"/>`,
  ]
  return scaled(`quality-${quality}-${size}`, size, body.join(''))
}

export function gender(kind: 'male' | 'female'): Picture {
  const colour = kind === 'male' ? tints.blue[1] : '#ff5f95'
  const sign =
    kind === 'male'
      ? '<circle cx="13.5" cy="18.5" r="5"/><path d="M17.3 14.7 23 9M18 9h5v5"/>'
      : '<circle cx="16" cy="12.5" r="5"/><path d="M16 17.5V25M12.3 21.5h7.4"/>'
  const body = `<circle cx="16" cy="16" r="15" fill="${colours.night}"/><circle cx="16" cy="16" r="12.5" fill="${colour}"/><g fill="none" stroke="#fff" stroke-width="2.8" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`
  return scaled(`gender-${kind}`, 30, body)
}

/** A round that isn't fought yet. */
export const emptyRound = (): Picture =>
  scaled(
    'round-empty',
    46,
    `<circle cx="16" cy="16" r="15" fill="${colours.nightDeep}"/><circle cx="16" cy="16.8" r="12.2" fill="${colours.bar[1]}"/>`,
  )

export function resultMark(result: 'won' | 'lost'): Picture {
  const sign = result === 'won' ? 'M9.5 15.5l4.5 4.8L22.5 10.8' : 'M11 10l10 10M21 10L11 20'
  const drawing = [
    disc(result === 'won' ? 'gold' : 'grey'),
    `<path d="${sign}" fill="none" stroke="${colours.night}" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"/>`,
    `<path d="${sign}" fill="none" stroke="#fff" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  ]
  return scaled(`round-${result}`, 46, drawing.join(''))
}
