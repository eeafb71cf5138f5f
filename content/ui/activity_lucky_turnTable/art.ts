import { picture } from '../../art/svg'
import { theme } from '../../theme'

export const WHEEL = 420
const MIDDLE = WHEEL / 2
const { night } = theme.colours

/** A point of the wheel, by its angle clockwise from the top. */
export const onWheel = (degrees: number, radius: number): [x: number, y: number] => [
  Math.round(MIDDLE + radius * Math.sin((degrees * Math.PI) / 180)),
  Math.round(MIDDLE - radius * Math.cos((degrees * Math.PI) / 180)),
]

const sector = (at: number): string =>
  `<path d="M${MIDDLE} ${MIDDLE}L${onWheel(45 * at - 22.5, 184)}A184 184 0 0 1 ${onWheel(45 * at + 22.5, 184)}z" fill="${at ? ['#ffc9d8', '#fff6e0'][at % 2] : '#ffd94a'}" stroke="#c27a0c" stroke-width="2"/>`

const bulb = (at: number): string => {
  const [x, y] = onWheel(22.5 * at, 196)
  return `<circle cx="${x}" cy="${y}" r="6" fill="${at % 2 ? '#ffffff' : '#ff4d6d'}"/>`
}

/** Eight sectors in a rim of lamps. The one on top is the grand prize's. */
export const wheel = () =>
  picture(
    'turntable-wheel',
    WHEEL,
    WHEEL,
    `<circle cx="${MIDDLE}" cy="${MIDDLE}" r="207" fill="#ffb62e" stroke="${night}" stroke-width="4"/>` +
      Array.from({ length: 8 }, (_, at) => sector(at)).join('') +
      Array.from({ length: 16 }, (_, at) => bulb(at)).join(''),
  )

/** It points up, and turns around its middle. */
export const pointer = (colour: string) =>
  picture(
    `turntable-pointer-${colour}`,
    40,
    204,
    `<path d="M20 4L36 102H4z" fill="${colour}" stroke="${night}" stroke-width="4" stroke-linejoin="round"/>`,
  )
