import type { Picture } from '#views'
import type { HeroName } from '../heroes'
import { heroAt } from '../skeletons/portrait'
import { place } from './icons'
import { inside, picture } from './svg'

export const HOSTED = { width: 236, height: 196 } as const

const THING = { x: 0, y: 86, size: 108 } as const

/** One of the heroes receives the player on a page, and beside them stands what it is about. */
export function hosted(host: HeroName, thing: string | Picture): Picture {
  const { width, height } = HOSTED
  const { x, y, size } = THING
  const [name, drawing] =
    typeof thing === 'string'
      ? [thing, place(thing, x, y, size)]
      : [thing.key, inside(thing, x, y, size / thing.width)]
  return picture(`hosted-${host}-${name}`, width, height, heroAt(host, width - height, 0, height) + drawing)
}
