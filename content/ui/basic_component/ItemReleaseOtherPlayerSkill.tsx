import { skillBanner } from '../theme/banners'

/** Banner that flashes when the other player's skill is cast. */
export const ItemReleaseOtherPlayerSkill = skillBanner('right')
