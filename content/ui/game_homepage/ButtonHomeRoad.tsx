import { button } from '#views'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { HomePlate, PLATE } from '../theme/homePlates'
import { Caption } from '../theme/texts'

/** The trophy road: how far its next step is. */
export const ButtonHomeRoad = button(
  PLATE,
  <HomePlate colour="blue" picture={<image src={icon('trophy', 54)} />}>
    <Caption text="trophy_road" size={20} height={30} />
    <ProgressCommon name="progress" width={126} pages={{ tint: 'gold' }} />
  </HomePlate>,
)
