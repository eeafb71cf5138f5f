import { component } from '#views'
import { glow, sky } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/**
 * Covers the stage and asks the player to turn the phone back. It lies on its side as the phone does, where all is small.
 */
export const ViewRotateTip = component(
  {
    width: theme.stage.height,
    height: theme.stage.width,
    transitions: {
      turn: {
        auto: -1,
        steps: [
          { child: 'phone', property: 'rotation', at: 300, ms: 600, from: [90], to: [0], ease: 'backOut' },
          { child: 'phone', property: 'alpha', at: 2200, ms: 300, from: [1], to: [0] },
          { child: 'phone', property: 'rotation', at: 2500, ms: 0, to: [90] },
          { child: 'phone', property: 'alpha', at: 2500, ms: 200, from: [0], to: [1] },
        ],
      },
    },
  },
  <>
    <graph name="bg" fill color={theme.colours.nightDeep} />
    <image fill src={sky('deep')} />
    <image
      center
      src={glow(theme.tints.blue[0])}
      width={760}
      height={760}
      margin={[0, 0, 180, 0]}
      alpha={0.7}
    />
    <column center gap={20} align="center">
      <image name="phone" src={icon('mobile-phone', 360)} />
      <Caption name="txt_notice" text="UI_describe_139" size={60} width={1080} height={160} />
    </column>
  </>,
)
