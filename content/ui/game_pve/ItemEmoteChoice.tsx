import { button } from '#views'
import { icon } from '../../art/icons'
import { pressed } from '../theme/pages'

/** One emote to send. */
export const ItemEmoteChoice = button(
  { width: 82, height: 82 },
  <loader
    name="loader_icon"
    center
    width={74}
    height={74}
    sample={icon('face-with-tears-of-joy')}
    on={pressed}
  />,
)
