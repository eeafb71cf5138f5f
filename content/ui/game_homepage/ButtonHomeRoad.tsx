import { button } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, counterBar, counterCorner, counterPicture } from '../theme/homeCounters'

/** The trophy road: how far its next step is. */
export const ButtonHomeRoad = button(
  COUNTER,
  <>
    <image {...counterPicture} src={icon('trophy', 58)} />
    <ProgressCommon name="progress" {...counterBar} pages={{ tint: 'gold' }} sample={{ title: '2500' }} />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
