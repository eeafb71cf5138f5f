import { whole } from '../../skeletons/portrait'
import type { Face } from '../theme/events'

/** The elf who sells here. */
export const keeper = whole('woman-elf', 190)

export const face: Face = {
  colour: '#2fae7a',
  host: 'elf',
  picture: 'basket',
  motif: ['four-leaf-clover', 'mushroom'],
}
