import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { guideLevels, guidePicture } from '../guide'

export default Object.fromEntries([
  [guidePicture('coach'), () => icon('owl', 140)],
  [guidePicture('broken'), () => icon('broken-heart', 140)],
  ...guideLevels.flatMap(({ id, drawing }) => [
    [guidePicture(id), () => icon(drawing, 96)],
    [guidePicture(`${id}_big`), () => icon(drawing, 300)],
  ]),
]) satisfies Pictures
