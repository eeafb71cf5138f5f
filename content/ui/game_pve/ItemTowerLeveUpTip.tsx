import { component } from '#views'
import { theme } from '../../theme'
import { fadeOut, popIn } from '../theme/motion'
import { Caption } from '../theme/texts'

const child = 'txt_tip'

/** One line that rises from a hero's card after a level-up. It stands on the middle of its lower edge. */
export const ItemTowerLeveUpTip = component(
  {
    width: 200,
    height: 34,
    passThrough: true,
    transitions: {
      show: [
        ...popIn({ child, ms: 200 }),
        { child, property: 'move', ms: 1200, from: [0, 0], to: [0, -220], ease: 'quadOut' },
        ...fadeOut({ child, at: 900, ms: 300 }),
      ],
    },
  },
  <Caption
    name={child}
    fill
    sample={['攻击 +20%', 'Attack +20%']}
    color={theme.tints.green[0]}
    stroke={[6, theme.colours.nightDeep]}
  />,
)
