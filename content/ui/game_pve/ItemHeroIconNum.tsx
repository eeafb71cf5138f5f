import { badge } from '../theme/battle'

/** Badge value: a collected count. */
export const ItemHeroIconNum = badge('text_num')
