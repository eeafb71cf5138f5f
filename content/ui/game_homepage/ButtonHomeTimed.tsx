import { button } from '#views'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** An event's button that drifts over the home page, with the time that is left. */
export const ButtonHomeTimed = button(
  { width: 96, height: 100 },
  <column align="center">
    <loader name="icon" width={76} height={76} sample={icon('red-envelope', 76)} />
    <Caption name="txt_time" sample={['6天23时', '6d 23h']} size={18} width={96} height={24} />
  </column>,
)
