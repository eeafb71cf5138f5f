/*
 * Pops the inner icon in, while its owner moves the label around it.
 */
import { label } from '#views'
import { icon } from '../../art/icons'
import { popIn } from '../theme/motion'

export const ItemMoveEffectIcon = label(
  { width: 56, height: 56, transitions: { effect: popIn({ child: 'icon' }) } },
  <loader name="icon" fill sample={icon('coin')} />,
)
