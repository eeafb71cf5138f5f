import type { SkeletonSource } from '../../tools/skeletons/source'
import { hero } from './hero'
import { heroes } from './heroes'

/** Every skeleton by the name of its file. They are drawn when they are asked for. */
export const skeletons: Record<string, () => SkeletonSource> = {
  ...Object.fromEntries(Object.entries(heroes).map(([name, look]) => [name, () => hero(look)])),
}
