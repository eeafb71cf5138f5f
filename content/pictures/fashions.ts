import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { positionIcon, positions } from '../fashions'

export default Object.fromEntries(
  positions.map(({ drawing }, at) => [positionIcon(at + 1), () => icon(drawing, 96)]),
) satisfies Pictures
