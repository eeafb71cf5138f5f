import { badge } from '../theme/battle'

/** Badge value: frozen monsters. */
export const ItemHeroIconSkillNum = badge('text_skill_num')
