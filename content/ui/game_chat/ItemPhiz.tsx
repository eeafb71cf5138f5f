import { button } from '#views'
import { icon } from '../../art/icons'

/** An emote to tap. */
export const ItemPhiz = button(
  { width: 72, height: 72 },
  <loader name="icon" center width={64} height={64} sample={icon('face-with-tears-of-joy')} />,
)
