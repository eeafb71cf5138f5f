import { badge } from '../theme/battle'

/** Badge value: a merge level. */
export const ItemHeroIconMixLv = badge('text_averageMixLv')
