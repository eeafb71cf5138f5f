import { button } from '#views'
import { lowButton } from '../../art/frames'
import { Caption } from '../theme/texts'

/** A time of the day at which somebody plays. */
export const ItemActiveTime = button(
  { width: 116, height: 62, mode: 'radio' },
  <>
    <image fill src={lowButton('navy')} on={{ button: { on: { src: lowButton('blue') } } }} />
    <Caption name="title" sample="apprentice_active_time_2" size={21} left={4} right={4} top={0} bottom={4} />
  </>,
)
