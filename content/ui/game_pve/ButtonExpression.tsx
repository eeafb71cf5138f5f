import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

/** Opens the emotes and quick words. */
export const ButtonExpression = toolButton('blue', icon('beaming-face-with-smiling-eyes', 36))
