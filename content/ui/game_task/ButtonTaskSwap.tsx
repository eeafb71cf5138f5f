import { button } from '#views'
import { icon } from '../../art/icons'
import { pressed } from '../theme/pages'

/** Swaps a task of chance for another one. */
export const ButtonTaskSwap = button(
  { width: 52, height: 52 },
  <image center src={icon('counterclockwise-arrows-button', 44)} on={pressed} />,
)
