import { chargedButton } from '../theme/chargedButton'

/** Releases the chosen effect. */
export const ItemMythicSkillInfo = chargedButton('ready', 'loader_skill', 'progress_playerSkill')
