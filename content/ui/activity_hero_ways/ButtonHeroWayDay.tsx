import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Caption } from '../theme/texts'

export const ButtonHeroWayDay = button(
  { width: 82, height: 72, mode: 'radio', controllers: { state: ['open', 'locked', 'done'] } },
  <>
    <image fill src={face('navy')} on={{ button: { on: { src: face('blue') } } }} />
    <Caption
      name="title"
      sample="Day 7"
      size={20}
      left={4}
      right={4}
      top={0}
      bottom={9}
      on={{ state: { locked: { alpha: 0.6 } } }}
    />
    <image src={icon('locked', 28)} right={-2} bottom={-2} show={{ state: 'locked' }} />
    <image src={done(30)} right={-2} bottom={-2} show={{ state: 'done' }} />
    <ViewTipRedPoint name="redpoint" right={-4} top={-8} />
  </>,
)
