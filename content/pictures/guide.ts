import type { Picture } from '#views'
import type { Pictures } from '../../tools/pictures'
import { icon } from '../art/icons'
import { guideLevels, guidePicture } from '../guide'
import { bosses } from '../skeletons/bosses'
import { heroes } from '../skeletons/heroes'
import { portrait } from '../skeletons/portrait'

/** Whom the player meets in a level stands there whole. */
const people = { panda: heroes.panda, troll: bosses.trollChief }
const large = (drawing: string): Picture =>
  drawing in people ? portrait(people[drawing as keyof typeof people], { size: 300 }) : icon(drawing, 300)

export default Object.fromEntries([
  [guidePicture('coach'), () => icon('owl', 140)],
  [guidePicture('broken'), () => icon('broken-heart', 140)],
  ...guideLevels.flatMap(({ id, drawing }) => [
    [guidePicture(id), () => icon(drawing, 96)],
    [guidePicture(`${id}_big`), () => large(drawing)],
  ]),
]) satisfies Pictures
