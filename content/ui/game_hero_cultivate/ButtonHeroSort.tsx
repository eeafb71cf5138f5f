import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Changes the order of the heroes. */
export const ButtonHeroSort = captionButton({
  tint: 'blue',
  width: 126,
  height: 62,
  sample: { title: ['按品质', 'By quality'] },
  children: <Caption name="title" size={21} on={pressed} />,
})
