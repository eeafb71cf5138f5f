import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

/** Reports the other player. */
export const ButtonReport = toolButton('grey', icon('triangular-flag', 32))
