import type { Picture } from '#views'
import { place } from '../../art/icons'
import { gradient, picture } from '../../art/svg'

const FLAKES = [
  [40, 60, 60],
  [180, 150, 34],
  [330, 40, 44],
  [470, 190, 70],
  [560, 60, 36],
  [90, 330, 40],
  [260, 400, 74],
  [430, 430, 38],
  [570, 360, 48],
  [30, 560, 70],
  [200, 620, 36],
  [380, 600, 52],
  [540, 640, 64],
] as const

/** The ground of the winter's track. */
export const snowfall = (): Picture =>
  picture(
    'snowfall',
    640,
    760,
    [
      `<defs>${gradient('frost', '#5f9fe0', '#39639f', '#243f77')}</defs><rect width="640" height="760" fill="url(#frost)"/>`,
      `<g opacity=".22">${FLAKES.map(([x, y, size]) => place('snowflake', x, y, size)).join('')}</g>`,
    ].join(''),
  )
