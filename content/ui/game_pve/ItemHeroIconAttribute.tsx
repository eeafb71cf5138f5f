import { badge, gameMods } from '../theme/battle'

/** Badge value: an attribute that the hero has gathered. */
export const ItemHeroIconAttribute = badge('text_attribute', { gameMod: gameMods })
