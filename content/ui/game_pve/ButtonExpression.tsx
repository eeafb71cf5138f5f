import { emote } from '../../skeletons/emotes'
import { toolButton } from '../theme/battle'

/** Opens the emotes and quick words. */
export const ButtonExpression = toolButton('blue', emote('grin', 36))
