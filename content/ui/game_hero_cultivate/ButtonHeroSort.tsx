import { captionButton } from '../theme/buttons'
import { pressed } from '../theme/pages'
import { Caption } from '../theme/texts'

/** Changes the order of the heroes; its word is as large as those of the filters beside it. */
export const ButtonHeroSort = captionButton({
  tint: 'blue',
  width: 190,
  height: 62,
  sample: { title: ['按品质', 'By quality'] },
  children: <Caption name="title" size={24} on={pressed} />,
})
