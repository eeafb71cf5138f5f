import { icon } from '../../art/icons'
import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'

/** Rolls another name. */
export const ButtonDice = captionButton({
  tint: 'blue',
  width: 92,
  height: 84,
  children: <image src={icon('game-die', 56)} on={pressed} />,
})
