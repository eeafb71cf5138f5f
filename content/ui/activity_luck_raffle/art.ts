import { gradient, picture } from '../../art/svg'
import { theme } from '../../theme'

const { gold, red } = theme.tints
const { night, white } = theme.colours

export const WHEEL = 540
const MIDDLE = WHEEL / 2
const SECTORS = 8
const LAMPS = 24

const at = (degrees: number, radius: number): [number, number] => [
  MIDDLE + radius * Math.sin((degrees * Math.PI) / 180),
  MIDDLE - radius * Math.cos((degrees * Math.PI) / 180),
]
const disc = ([x, y]: readonly number[], radius: number, fill: string, edge = 0): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" stroke="${night}" stroke-width="${edge}"/>`

export function wheel() {
  const step = 360 / SECTORS
  const sectors = Array.from(
    { length: SECTORS },
    (_, i) =>
      `<path d="M${MIDDLE},${MIDDLE} L${at(step * (i - 0.5), 244)} A244,244 0 0 1 ${at(step * (i + 0.5), 244)}Z" fill="${i % 2 ? '#ffd0e0' : '#fff6e6'}"/>`,
  )
  const lamps = Array.from({ length: LAMPS }, (_, i) =>
    disc(at((360 * i) / LAMPS, 256), 6, i % 2 ? white : red[1]),
  )
  const middle = [MIDDLE, MIDDLE]
  return picture(
    'raffle-wheel',
    WHEEL,
    WHEEL,
    `<defs>${gradient('rim', ...gold)}</defs>${disc(middle, 267, 'url(#rim)', 4)}${sectors.join('')}${disc(middle, 244, 'none', 3)}${lamps.join('')}`,
  )
}

/** Points up, and turns about its middle. */
export const arrow = () =>
  picture(
    'raffle-arrow',
    120,
    260,
    `<defs>${gradient('tip', red[0], red[1])}${gradient('hub', ...gold)}</defs><path d="M60,6 L92,112 L28,112Z" fill="url(#tip)" stroke="${night}" stroke-width="4" stroke-linejoin="round"/>${disc([60, 130], 50, 'url(#hub)', 4)}${disc([60, 130], 24, red[1], 3)}`,
  )
