import { button } from '#views'
import { icon } from '../../art/icons'

/** The rewards of a graduation. */
export const ButtonGift = button(
  { width: 68, height: 68 },
  <loader name="icon" fill sample={icon('wrapped-gift', 68)} />,
)
