import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

/** Opens the list of scene buffs. */
export const ButtonSceneBuff = toolButton('purple', icon('sparkles', 32))
