import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { monthDrawings, monthPicture } from '../months'

export default Object.fromEntries(
  monthDrawings.map((drawing, at) => [monthPicture(at + 1), () => icon(drawing, 190)]),
) satisfies Pictures
