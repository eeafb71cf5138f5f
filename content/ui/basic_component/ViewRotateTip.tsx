import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'

/** Covers the stage and asks the player to turn the phone back. */
export const ViewRotateTip = component(
  {
    width: theme.stage.width,
    height: theme.stage.height,
    transitions: { turn: { auto: -1, steps: wiggle({ child: 'phone', ms: 1400 }) } },
  },
  <>
    <graph name="bg" fill color={theme.colours.nightDeep} />
    <column center gap={30} align="center">
      <image name="phone" src={icon('mobile-phone', 180)} />
      <Caption
        name="txt_notice"
        sample="请将手机竖屏"
        text={['请竖屏进行游戏', 'Please hold your phone upright']}
        size={30}
        width={520}
        height={80}
      />
    </column>
  </>,
)
