import type { Picture } from '#views'
import type { Pictures } from '../../tools/building/pictures'
import { icon } from '../art/icons'
import { moved, rimmed } from '../art/strokes'
import { picture } from '../art/svg'
import { guideLevels, guidePicture } from '../guide'
import { asMet } from '../skeletons/portrait'
import { theme } from '../theme'

/** To the rival's path, which begins above on the left. */
const onwards = (): Picture =>
  picture(
    'onwards',
    120,
    120,
    moved(rimmed('M0-44 36-4H15V40H-15V-4H-36z', theme.tints.gold[0], theme.colours.night), 60, 60, 1, -42),
  )

export default Object.fromEntries([
  [guidePicture('coach'), () => asMet('owl', 140)],
  [guidePicture('broken'), () => icon('broken-heart', 140)],
  [guidePicture('onwards'), onwards],
  ...guideLevels.flatMap(({ id, drawing }) => [
    [guidePicture(id), () => asMet(drawing, 96)],
    [guidePicture(`${id}_big`), () => asMet(drawing, 300)],
  ]),
]) satisfies Pictures
