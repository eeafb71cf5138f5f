import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { winMedals, winPicture } from '../events/arenas'

export default Object.fromEntries(
  ['military-medal', ...winMedals.map(([, drawing]) => drawing)].map(drawing => [
    winPicture(drawing),
    () => icon(drawing, 88),
  ]),
) satisfies Pictures
