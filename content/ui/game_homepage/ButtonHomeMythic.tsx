import { button } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, CounterText, counterBar, counterCorner, leftPicture } from '../theme/homeCounters'
import { Caption } from '../theme/texts'

/** Mythic plus: the player's key with its level, and their stamina. */
export const ButtonHomeMythic = button(
  COUNTER,
  <>
    <loader name="loader_key" {...leftPicture} sample={icon('old-key', 58)} />
    <Caption name="txt_level" sample="12" size={28} left={52} right={2} top={10} height={40} />
    <ProgressCommon name="progress" {...counterBar} pages={{ tint: 'blue' }} sample={{ title: '' }} />
    <CounterText name="txt_power" sample="100/100" />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
