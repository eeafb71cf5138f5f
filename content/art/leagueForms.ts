import type { Picture } from '#views'
import type { HeroName } from '../heroes'
import { heroAt } from '../skeletons/portrait'
import { theme } from '../theme'
import { place } from './icons'
import { inside, picture } from './svg'

// How the matches of a league are played, told by heroes.

const SIZE = { width: 200, height: 144 } as const

const scene = (key: string, ...drawings: readonly string[]): Picture =>
  picture(`league-form-${key}`, SIZE.width, SIZE.height, drawings.join(''))

/** Three heroes of a team, the middle one in front. */
export const teamOf = (left: HeroName, middle: HeroName, right: HeroName): Picture =>
  scene(
    `${left}-${middle}-${right}`,
    heroAt(left, 0, 14, 100),
    heroAt(right, 100, 14, 100),
    heroAt(middle, 42, 26, 116),
  )

/** One whom neither player may choose. */
export function banned(hero: HeroName): Picture {
  const [x, y, radius] = [SIZE.width / 2, 76, 62]
  const reach = radius * Math.SQRT1_2
  const sign = (colour: string, width: number) =>
    `<g fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"><circle cx="${x}" cy="${y}" r="${radius}"/><path d="M${x - reach} ${y - reach}l${2 * reach} ${2 * reach}"/></g>`
  return scene(
    `banned-${hero}`,
    heroAt(hero, x - 62, 14, 124),
    sign(theme.colours.white, 15),
    sign(theme.tints.red[1], 9),
  )
}

/** Two who meet. */
export const duelOf = (left: HeroName, right: HeroName): Picture =>
  scene(
    `duel-${left}-${right}`,
    heroAt(left, 0, 42, 100),
    heroAt(right, 100, 42, 100),
    place('crossed-swords', 66, 0, 68),
  )

/** Two teams that meet. */
export const teamsMeet = (left: Picture, right: Picture): Picture =>
  picture(
    `${left.key}-meets-${right.key}`,
    2 * SIZE.width + 76,
    SIZE.height,
    inside(left, 0, 0) + inside(right, SIZE.width + 76, 0) + place('crossed-swords', SIZE.width - 2, 30, 80),
  )

/** Whoever wins a league wears its medal. */
export const champion = (hero: HeroName): Picture =>
  picture(`champion-${hero}`, 190, 190, heroAt(hero, 0, 0, 190) + place('1st-place-medal', 64, 102, 62))
