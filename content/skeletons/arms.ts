import { cutout } from '../art/cutout'
import { both, dot, line, painted } from '../art/lit'
import { moved } from '../art/strokes'
import type { HeroLook } from './heroes'

/** Weapons that are drawn around the grip, for a hand that holds them upright beside the body. */

const STEEL = '#dfe3f2'
const GOLD = '#ffc445'
const WOOD = '#9a6236'

const pole = (top: number, bottom: number, colour = WOOD, width = 4.5): string =>
  painted(`M${-width / 2} ${top}H${width / 2}V${bottom}H${-width / 2}z`, colour)

const leaning = (degrees: number, ...strokes: readonly string[]): string =>
  `<g transform="rotate(${degrees})">${strokes.join('')}</g>`

export const scythe = (): string =>
  leaning(2, pole(-64, 26, '#6a4a3c'), painted('M-5-64C8-76 30-72 36-44 24-54 10-56-5-52z', STEEL))

export const lance = (): string =>
  leaning(
    5,
    pole(0, 24, WOOD, 7),
    painted('M-11-12L-2-78H2L11-12z', '#e2304c'),
    painted('M-8.6-28L-7.5-35 6.5-42 7.7-35zM-5.8-47L-4.8-53 3.9-59 4.9-53z', '#fff2dc'),
    painted('M-14-7C-14-16 14-16 14-7S-14 2-14-7z', GOLD),
  )

export const fireStaff = (): string =>
  pole(-38, 18, WOOD, 5) +
  painted(
    'M2-88C4-76 18-68 17-50 16-38 9-32 0-32S-16-38-17-49C-18-58-13-63-14-72-8-70-6-66-5-62-1-70-2-80 2-88z',
    '#ff5a1f',
  ) +
  painted('M1-70C3-62 11-58 11-48 11-40 6-36 0-36S-11-40-11-48C-11-54-8-56-7-60-3-58 0-62 1-70z', '#ffc02e') +
  dot(0, -45, 6, '#fff6d8') +
  painted('M-9-38C-6-32 6-32 9-38L5-26H-5z', GOLD)

/** Stands on the ground, below the hand. */
export const luckyCoin = (): string =>
  dot(10, 4, 18, '#e09a12') + dot(10, 4, 14.5, '#ffd23e') + painted('M5-1H15V9H5z', '#9a5a0c')

export const glaive = (): string =>
  leaning(
    5,
    pole(-34, 36, '#c0392f'),
    painted('M-4-32C-12-45-10-64 8-77 23-64 23-45 8-32 13-41 11-49 6-51 7-43 3-37-4-32z', STEEL),
    painted('M-7-34H9V-28H-7z', GOLD),
  )

export const axe = (): string =>
  leaning(
    3,
    pole(-50, 22, '#7a4a35', 6),
    painted('M-4-46C6-46 13-52 16-63 30-52 32-28 18-15 15-24 8-30-4-30z', STEEL),
    painted('M-4-46L-14-42V-34L-4-30z', STEEL),
    painted('M-5-48H5V-28H-5z', GOLD),
  )

export const greatAxe = (): string =>
  leaning(
    4,
    pole(-62, 22, '#5b3a2e', 5.5),
    both(painted('M2-53C7-55 11-60 13-69 21-57 21-35 13-23 11-31 7-36 2-38z', STEEL)),
    dot(0, -46, 6, '#e2304c'),
  )

export const trident = (): string =>
  leaning(
    4,
    pole(-38, 36, '#8a2f2f'),
    line('M-13-58V-46C-13-36 13-36 13-46V-58M0-38V-62', 5, GOLD),
    both(painted('M7-56L13-70 19-56z', GOLD)),
    painted('M-6-60L0-76 6-60z', GOLD),
  )

export const mallet = (): string =>
  leaning(
    2,
    pole(-44, 26, WOOD, 6),
    painted('M-16-68H16V-38H-16z', '#b9becf'),
    both(painted('M13-71H22V-35H13z', '#8b90a6')),
  )

export const ringedStaff = (): string =>
  leaning(
    6,
    pole(-44, 32, '#a8702a', 4),
    line('M0-44C-16-50-18-72 0-80 18-72 16-50 0-44z', 4, GOLD),
    line('M-15-54a5 5 0 1 0 .1 0M15-54a5 5 0 1 0 .1 0', 2.4, GOLD),
  )

export const ankh = (): string =>
  leaning(6, pole(-44, 32, '#28a0b8', 5), line('M-15-44H15M0-44C-22-66-10-82 0-82S22-66 0-44z', 5.5, GOLD))

export const longbow = (): string =>
  line('M-10-44L-16 0-10 44', 1.4, '#f4f0e0') +
  line('M-10-44C-14-36 8-34 8 0 8 34-14 36-10 44', 5, '#8a5230') +
  line('M8-8V8', 7, GOLD)

export const crossbow = (): string =>
  leaning(
    -12,
    painted('M-22-3H34V4H-4L-10 14H-18z', '#8a5230'),
    line('M18-30C34-24 36-10 30 0 36 10 34 24 18 30', 4.6, '#5a6484'),
    line('M18-30L2 0 18 30', 1.4, '#f4f0e0'),
    painted('M34-5L46 0 34 5z', STEEL),
  )

export const gourd = (): string =>
  leaning(
    14,
    painted(
      'M-16-8C-16-24-8-24-9-30-16-44 0-52 3-46L8-58 13-56 9-44C16-38 12-30 10-28 20-22 20-6 12 0 4 6-12 6-16-8z',
      '#f0a03a',
    ),
    line('M-9-27C-2-24 6-24 11-27', 3.4, '#e2304c'),
  )

export const cards = (): string =>
  [-48, -16, 16, 48]
    .map((turn, i) =>
      leaning(
        turn,
        painted('M-9-34H9C11-34 11-4 9-4H-9C-11-4-11-34-9-34z', i % 2 ? '#ffffff' : '#ffe0e6'),
        painted('M0-26L5-19 0-12-5-19z', i % 2 ? '#33294a' : '#e2304c'),
      ),
    )
    .join('')

export const yinYang = (): string =>
  `<circle r="20" fill="#fff"/><path d="M0-20a20 20 0 0 1 0 40a10 10 0 0 1 0-20a10 10 0 0 0 0-20z" fill="#33294a"/><circle cy="-10" r="3.5" fill="#33294a"/><circle cy="10" r="3.5" fill="#fff"/><circle r="20" fill="none" stroke="#a77af0" stroke-width="2.5"/>`

export const bolt = (): string => moved(painted('M4-34L-18 4H-3L-10 34 20-8H4L16-34z', '#ffd23e'), 10, -22)

export const drumstick = ({ skin }: HeroLook): string =>
  leaning(-8, pole(-30, 8, '#e8b45a', 4), dot(0, -32, 6, '#fff2dc')) + dot(0, 0, 6.5, skin)

export const lyre = (): string =>
  leaning(
    4,
    line('M-4-50V-10M2-50V-10M8-50V-10', 1.4, '#fff2dc'),
    line(
      'M2-6C-22-10-18-32-14-40-10-50-20-56-24-50M2-6C26-10 22-32 18-40 14-50 24-56 28-50M-16-44H20',
      5,
      GOLD,
    ),
  )

export const cudgel = (): string =>
  leaning(24, pole(-66, 40, '#d8344a', 6), painted('M-4.5-70H4.5V-54H-4.5zM-4.5 28H4.5V44H-4.5z', GOLD))

export const katana = (): string =>
  leaning(
    24,
    painted('M-3-8C-4-34 0-53 9-68 10-50 9-28 4-8z', STEEL),
    painted('M-2.6-6H3V14H-2.6z', '#3d3352'),
    painted('M-8-10H9V-5H-8z', GOLD),
  )

export const banana = (): string =>
  leaning(
    8,
    painted('M-10-2C10-8 20-30 6-56L4-66 12-68 16-57C38-26 22 8-6 10-14 10-16 0-10-2z', '#ffd23e'),
    painted('M4-66L12-68 13-62 5-60z', '#6a4a2c'),
    line('M2 3C20-6 26-28 12-54', 1.8, '#d8941f'),
  )

export const candelabra = (): string =>
  line('M8 6V-30M-9-34C-9-14 25-14 25-34', 4, GOLD) +
  [
    [-9, -36],
    [8, -32],
    [25, -36],
  ]
    .map(
      ([x, y]) =>
        painted(`M${x - 4} ${y}V${y - 16}H${x + 4}V${y}z`, '#fff2dc') +
        painted(
          `M${x} ${y - 32}C${x + 7} ${y - 22} ${x + 4} ${y - 16} ${x} ${y - 16}S${x - 7} ${y - 22} ${x} ${y - 32}z`,
          '#ff9a1f',
        ),
    )
    .join('')

export const book = (): string =>
  moved(
    both(painted('M0 14C8 6 20 4 32 8V-26C20-30 8-26 0-18z', '#3fa9f5')) +
      both(painted('M0 9C8 2 18 0 29 3V-30C18-33 8-30 0-22z', '#fff6e4')) +
      both(line('M6-15C12-19 18-20 24-19M6-7C12-11 18-12 24-11', 1.8, '#b9b0c8')),
    12,
    -3,
    0.76,
  )

export const goblet = (): string =>
  painted('M-2.5-6H2.5V8C8 9 11 11 11 14H-11C-11 11-8 9-2.5 8z', GOLD) +
  painted('M-14-32H14C15-16 9-4 0-4S-15-16-14-32z', GOLD) +
  painted('M-14-32C-12-38 12-38 14-32 12-27-12-27-14-32z', '#c4163a') +
  dot(0, -18, 4, '#e2304c')

/** The thread runs from the hand to the ball. */
export const yarn = (): string =>
  line('M0 0C8 10 14 4 15-8', 2.6, '#1f86d8') +
  cutout({ icon: 'yarn', joint: [16, 16], size: 50 }).replace('rotate(0)', 'translate(16 -20)')

export const cannon = (): string =>
  painted('M-22-5C-28-2-27 12-19 13L36-2 32-20z', '#3d4258') +
  painted('M28-22L35-24 41-1 34 1z', '#5f6880') +
  dot(-2, 13, 13, '#8a5230') +
  dot(-2, 13, 9.5, '#d9a05a') +
  line('M-2 4V22M-11 13H7', 3, '#8a5230') +
  dot(-2, 13, 3.6, GOLD)

const cloud = { icon: 'cloud', joint: [16, 17], size: 17 } as const

/** Its ends lie in clouds: bare ones would look cut off. */
export const rainbow = (): string =>
  moved(cutout({ icon: 'rainbow', joint: [17, 17], size: 36, turn: 45 }), 8, -16) +
  moved(cutout(cloud), -9, -8) +
  moved(cutout(cloud), 25, -8)

export const tornado = (): string =>
  [
    [1, -44, 21],
    [-2, -34, 17],
    [3, -25, 13],
    [-2, -17, 11],
    [1, -10, 7],
    [-2, -4, 4],
  ]
    .map(([x, y, width], i) =>
      painted(
        `M${x - width} ${y}a${width} 7 0 0 0 ${2 * width} 0a${width} 7 0 0 0 ${-2 * width} 0z`,
        i % 2 ? '#7fb4f0' : '#b4dcff',
      ),
    )
    .reverse()
    .join('') + line('M-12-45C-5-41 8-41 14-45', 2.4, '#5a8fe0')
