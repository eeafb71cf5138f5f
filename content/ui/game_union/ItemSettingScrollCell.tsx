import { button } from '#views'
import { card } from '../../art/frames'
import { Heading } from '../theme/texts'

/** A time at which the feast can begin. */
export const ItemSettingScrollCell = button(
  { width: 168, height: 88, press: 0.96, controllers: { chosen: ['not chosen', 'chosen'] } },
  <>
    <image fill src={card()} on={{ chosen: { chosen: { src: card('gold') } } }} />
    <Heading name="title" size={32} align="center" left={0} right={0} top={0} bottom={8} />
  </>,
)
