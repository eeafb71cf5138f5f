import { button } from '#views'
import { plate } from '../../art/frames'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Caption } from '../theme/texts'

/** A tab of the guild's page. */
export const ButtonUnionTab = button(
  { width: 96, height: 84, mode: 'radio' },
  <>
    <image fill src={plate('blue')} show={{ button: 'on' }} />
    <loader name="icon" center="x" top={4} width={46} height={46} />
    <Caption name="title" size={20} left={2} right={2} bottom={6} height={28} />
    <ViewTipRedPoint name="redpoint" right={10} top={-2} />
  </>,
)
