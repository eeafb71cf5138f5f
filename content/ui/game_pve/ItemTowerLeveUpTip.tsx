import { component } from '#views'
import { theme } from '../../theme'
import { fadeOut, popIn } from '../theme/motion'
import { Caption } from '../theme/texts'

const child = 'txt_tip'
/** How far above its card a line begins: energy and summon button stand in between. */
const OVER_THE_BAR = 106

/** One line that rises over a hero's card after a level-up. It stands on the middle of its lower edge. */
export const ItemTowerLeveUpTip = component(
  {
    width: 200,
    height: 34,
    passThrough: true,
    transitions: {
      show: [
        ...popIn({ child, ms: 200 }),
        // At one speed, so that the second line never catches up with the first.
        { child, property: 'move', ms: 1000, from: [0, -OVER_THE_BAR], to: [0, -OVER_THE_BAR - 160] },
        ...fadeOut({ child, at: 780, ms: 220 }),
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
