import { component } from '#views'
import { theme } from '../../theme'
import { riseAndFade } from '../theme/motion'
import { Count } from '../theme/texts'

/** The damage of one hit. */
export const ItemHurtNumber = component(
  {
    width: 120,
    height: 44,
    passThrough: true,
    controllers: { type: ['normal', 'critical'] },
    transitions: { move: riseAndFade({ ms: 600 }) },
  },
  <>
    <Count name="txt_normal" fill size={26} align="center" sample="120" show={{ type: 'normal' }} />
    <Count
      name="txt_crit"
      fill
      size={38}
      align="center"
      color={theme.tints.gold[0]}
      sample="240"
      show={{ type: 'critical' }}
    />
  </>,
)
