import type { SkeletonSource } from '../../tools/skeletons/source'
import { apart } from '../art/svg'
import type { HeroName } from '../heroes'
import { hero } from './hero'
import { type HeroLook, heroes } from './heroes'
import { monster } from './monster'
import { monsters } from './monsters'

/** A hero's whole figure at rest, as one drawing: about 100 high, with its feet at 0, 0. */
export const standing = (name: HeroName): string => figureOf(heroes[name], name)

/** The same of any look, a skin's too. `key` tells its drawing from others in one picture. */
export const figureOf = (look: HeroLook, key: string): string => atRest(hero(look).parts, key)

/** A monster's figure: about 60 high. */
export const standingMonster = (name: keyof typeof monsters): string =>
  atRest(monster(monsters[name]).parts, name)

/** The parts of a figure as they are put together, before anything moves. */
export function atRest(parts: SkeletonSource['parts'], key: string): string {
  const placeOf = (part?: string): [x: number, y: number] => {
    if (!part) return [0, 0]
    const { on, x = 0, y = 0 } = parts[part]
    const [left, top] = placeOf(on)
    return [left + x, top + y]
  }
  return Object.entries(parts)
    .map(([part, { svg, alpha, scale = 1 }]) =>
      svg && alpha !== 0
        ? `<g transform="translate(${placeOf(part).join(' ')}) scale(${scale})">${apart(svg, key + part)}</g>`
        : '',
    )
    .join('')
}
