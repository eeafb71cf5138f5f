import type { MapSource } from '../../tools/maps/map'
import { captive, liveItem, standing } from '../mapParts'
import meadow from './meadow'

/** The meadow of the first battle: on the other board, which nobody defends, stands the hero who is to be rescued. */
export default {
  ...meadow,
  layers: [
    ...meadow.layers,
    { name: 'captive', objects: [standing(liveItem, captive.x, captive.y, { id: captive.id })] },
  ],
} satisfies MapSource
