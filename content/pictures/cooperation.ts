import type { Pictures } from '../../tools/building/pictures'
import { place } from '../art/icons'
import { picture, rect } from '../art/svg'
import { heroAt } from '../skeletons/portrait'

const road = (path: string): string =>
  `<path d="${path}" fill="none" stroke="#f6e0b4" stroke-width="54" stroke-linecap="round" stroke-linejoin="round"/>`

/** A slide of the first co-op battle: the island in small, and who is on it. */
const slide =
  (name: string, things: readonly Parameters<typeof place>[], people = '') =>
  () =>
    picture(
      `coop-${name}`,
      500,
      300,
      rect({ x: 0, y: 0, width: 500, height: 300, radius: 24 }, '#b5d46a') +
        road('M50 44V256M50 150H420') +
        place('castle', 396, 92, 96) +
        things.map(thing => place(...thing)).join('') +
        people,
    )

export default {
  'ui/coop/together.png': slide(
    'together',
    [
      ['goblin', 22, 36, 56],
      ['goblin', 22, 206, 56],
      ['goblin', 200, 120, 56],
      ['collision', 240, 116, 64],
    ],
    heroAt('wizard', 190, 24, 92) + heroAt('elf', 270, 190, 92),
  ),
  'ui/coop/gate.png': slide('gate', [
    ['goblin', 320, 114, 68],
    ['warning', 316, 30, 76],
  ]),
  'ui/coop/waves.png': slide('waves', [
    ['ogre', 130, 84, 120],
    ['wrapped-gift', 290, 196, 84],
    ['coin', 220, 214, 60],
  ]),
} satisfies Pictures
