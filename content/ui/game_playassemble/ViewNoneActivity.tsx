import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { Quiet } from '../theme/texts'

/** Stands where nothing is announced. */
export const ViewNoneActivity = component(
  { width: 608, height: 130 },
  <row fill justify="center" gap={16}>
    <image fill src={groove()} />
    <image src={icon('spiral-calendar', 72)} />
    <Quiet text={['更多玩法，敬请期待', 'More modes are on their way']} size={26} />
  </row>,
)
