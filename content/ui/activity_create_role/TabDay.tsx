import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Caption } from '../theme/texts'

/** One day of the first week. */
export const TabDay = button(
  { width: 82, height: 72, mode: 'radio', controllers: { lock: ['open', 'locked'] } },
  <>
    <image fill src={face('navy')} on={{ button: { on: { src: face('gold') } } }} />
    <Caption name="title" sample="7" size={30} left={4} right={4} top={2} bottom={10} />
    <image right={-2} bottom={2} src={icon('locked', 30)} show={{ lock: 'locked' }} />
    <ViewTipRedPoint name="redpoint" right={-2} top={-4} />
  </>,
)
