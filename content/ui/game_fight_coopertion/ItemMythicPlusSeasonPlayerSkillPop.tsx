import { skillPop } from '../theme/skillPops'

/** The effects of the player's skill. */
export const ItemMythicPlusSeasonPlayerSkillPop = skillPop({ text: 'mythic_player_skill' })
