import type { Face } from '../theme/events'

export const face: Face = {
  colour: '#2fae7a',
  picture: 'woman-elf-light',
  motif: ['four-leaf-clover', 'mushroom'],
}
