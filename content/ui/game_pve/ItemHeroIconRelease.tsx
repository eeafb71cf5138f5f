import { badge } from '../theme/battle'

/** Badge value: skill releases. */
export const ItemHeroIconRelease = badge('text_release_num')
