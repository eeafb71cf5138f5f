import { component } from '#views'
import { pill } from '../../art/frames'
import { icon } from '../../art/icons'
import { fadeOut, popIn } from '../theme/motion'
import { Caption } from '../theme/texts'
import { ProgressCommon } from './ProgressCommon'

/**
 * After a recharge, over any screen: the blessing tokens of the day. It stands below the rewards; above them may stand the
 * captain's chests.
 */
export const ViewAwardInfo = component(
  { width: 460, height: 1096, transitions: { popAni: [...popIn(), ...fadeOut({ at: 2400 })] } },
  <row left={0} right={0} bottom={0} height={116} padding={[10, 24, 14, 16]} gap={12}>
    <image fill src={pill()} />
    <image src={icon('red-envelope', 64)} />
    <column grow={1} gap={4}>
      <Caption text={['今日获得的祈福令', "Today's blessing tokens"]} size={24} height={36} />
      <ProgressCommon name="progress_bar" sample={{ title: '1/3' }} />
    </column>
  </row>,
)
