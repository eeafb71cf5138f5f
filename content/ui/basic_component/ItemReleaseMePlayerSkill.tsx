import { skillBanner } from '../theme/banners'

/** Banner that flashes when the own player skill is cast. */
export const ItemReleaseMePlayerSkill = skillBanner('left')
