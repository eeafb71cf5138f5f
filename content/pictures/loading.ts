import type { Pictures } from '../../tools/building/pictures'
import { place } from '../art/icons'
import { darker, picture, rect } from '../art/svg'
import { qualitySign } from '../loadingScreens'
import { theme } from '../theme'

const COLOURS = ['white', 'blue', 'purple', 'orange', 'red'] as const

/** A star on the colour of a hero's quality. */
export default Object.fromEntries(
  COLOURS.map((name, below) => [
    qualitySign(below + 1),
    () => {
      const colour = theme.quality[name]
      const body = [
        rect({ x: 0, y: 0, width: 52, height: 52, radius: 16 }, darker(colour, 0.5)),
        rect({ x: 3, y: 3, width: 46, height: 44, radius: 13 }, colour),
        place('star', 10, 9, 32),
      ]
      return picture(`quality-sign-${name}`, 52, 52, body.join(''))
    },
  ]),
) satisfies Pictures
