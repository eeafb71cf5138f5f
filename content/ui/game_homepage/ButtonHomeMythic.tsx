import { button } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import {
  COUNTER,
  CounterMark,
  CounterText,
  counterBar,
  counterCorner,
  counterPicture,
} from '../theme/homeCounters'

/** Mythic plus: the player's key with its level, and their stamina. */
export const ButtonHomeMythic = button(
  COUNTER,
  <>
    <loader name="loader_key" {...counterPicture} sample={icon('old-key', 58)} />
    <CounterMark name="txt_level" sample="5" size={21} align={undefined} left={18} right={20} />
    <ProgressCommon name="progress" {...counterBar} pages={{ tint: 'blue' }} sample={{ title: '' }} />
    <CounterText name="txt_power" sample="100/100" />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
