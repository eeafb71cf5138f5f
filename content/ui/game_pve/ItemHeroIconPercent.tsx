import { badge, gameMods } from '../theme/battle'

/** Badge value: a bonus in whole percent. */
export const ItemHeroIconPercent = badge('text_mix_num', { gameMod: gameMods })
