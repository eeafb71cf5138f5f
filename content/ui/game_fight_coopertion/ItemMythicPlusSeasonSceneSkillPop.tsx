import { skillPop } from '../theme/skillPops'

/** The scene skills of the key. */
export const ItemMythicPlusSeasonSceneSkillPop = skillPop({ sample: 'mythic_key_1' })
