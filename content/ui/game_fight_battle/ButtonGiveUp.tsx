import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

/** Gives the battle up, after a question. */
export const ButtonGiveUp = toolButton('navy', icon('white-flag', 32))
