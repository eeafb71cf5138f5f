import { button } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, HomeCounter } from '../theme/homeCounters'
import { Caption } from '../theme/texts'

/** The trophy road: how far its next step is. */
export const ButtonHomeRoad = button(
  COUNTER,
  <>
    <HomeCounter picture={<image src={icon('trophy', 46)} />}>
      <Caption text="trophy_road" size={20} height={26} />
      <ProgressCommon name="progress" width={132} height={30} pages={{ tint: 'gold' }} />
    </HomeCounter>
    <ViewTipRedPoint name="redpoint" left={30} top={-8} />
  </>,
)
