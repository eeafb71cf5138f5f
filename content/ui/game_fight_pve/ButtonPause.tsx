import { picture } from '../../art/svg'
import { toolButton } from '../theme/battle'

export const ButtonPause = toolButton(
  'blue',
  picture(
    'pause',
    32,
    32,
    '<path d="M10 7v18M22 7v18" stroke="#fff" stroke-width="7" stroke-linecap="round"/>',
  ),
)
