import { button } from '#views'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** Small entrance: a picture with a short label below. */
export const ButtonIcon = button(
  {
    width: 96,
    height: 104,
    sample: [{ title: ['排行榜', 'Rankings'] }, { title: 'Rewards', icon: icon('wrapped-gift', 76) }],
  },
  <>
    <loader name="icon" center="x" top={0} width={76} height={76} sample={icon('trophy', 76)} />
    <Caption name="title" size={22} left={-2} right={-2} bottom={0} height={32} />
  </>,
)
