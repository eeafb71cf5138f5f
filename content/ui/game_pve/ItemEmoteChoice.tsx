import { button } from '#views'
import { icon } from '../../art/icons'
import { pressed } from '../theme/pages'

/** One emote to send. */
export const ItemEmoteChoice = button(
  { width: 66, height: 66 },
  <loader
    name="loader_icon"
    center
    width={62}
    height={62}
    sample={icon('face-with-tears-of-joy')}
    on={pressed}
  />,
)
