import { icon } from '../../art/icons'
import { toolButton } from '../theme/battle'

/** Opens and closes the box of gathered attributes. */
export const ButtonExtAttribute = toolButton('blue', icon('flexed-biceps', 32))
