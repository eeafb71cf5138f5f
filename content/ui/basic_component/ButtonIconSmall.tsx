import { button } from '#views'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** A `ButtonIcon` for crowded rows: its picture is smaller, its label isn't. */
export const ButtonIconSmall = button(
  { width: 100, height: 88, sample: { title: ['符石', 'Rune stones'] } },
  <>
    <loader name="icon" center="x" top={0} width={60} height={60} sample={icon('trophy', 76)} />
    <Caption name="title" size={18} left={0} right={0} bottom={0} height={26} />
  </>,
)
