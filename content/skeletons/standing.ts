import type { HeroName } from '../heroes'
import { hero } from './hero'
import { type HeroLook, heroes } from './heroes'

/** A hero's whole figure at rest, as one drawing: about 100 high, with its feet at 0, 0. */
export const standing = (name: HeroName): string => figureOf(heroes[name], name)

/** The same of any look, a skin's too. `key` tells its drawing from others in one picture. */
export function figureOf(look: HeroLook, key: string): string {
  const { parts } = hero(look)
  const placeOf = (part?: string): [x: number, y: number] => {
    if (!part) return [0, 0]
    const { on, x = 0, y = 0 } = parts[part]
    const [left, top] = placeOf(on)
    return [left + x, top + y]
  }
  return Object.entries(parts)
    .map(([part, { svg, alpha }]) =>
      svg && alpha !== 0
        ? `<g transform="translate(${placeOf(part).join(' ')})">${apart(svg, key + part)}</g>`
        : '',
    )
    .join('')
}

/** Parts name their gradients alike; in one drawing each needs names of its own. */
const apart = (svg: string, prefix: string): string => svg.replace(/\bid="|url\(#|href="#/g, `$&${prefix}-`)
