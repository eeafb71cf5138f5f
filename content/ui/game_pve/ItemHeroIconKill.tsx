import { badge, skinGroups } from '../theme/battle'

/** Badge value: kills or levels. */
export const ItemHeroIconKill = badge('text_kill_num', { skinGroupID: skinGroups })
