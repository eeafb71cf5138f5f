import { button } from '#views'
import { icon } from '../../art/icons'
import { wiggle } from '../theme/motion'

/** The prize that waits on the season road, or else the next one ahead. */
export const ButtonSeasonReward = button(
  {
    width: 58,
    height: 58,
    controllers: { state: ['ahead', 'can be claimed'] },
    transitions: {
      shake: { auto: -1, page: ['state', 'can be claimed'], steps: wiggle({ child: 'icon', ms: 1400 }) },
    },
  },
  <loader
    name="icon"
    center="x"
    top={5}
    width={44}
    height={44}
    sample={icon('gem-stone', 54)}
    on={{ state: { ahead: { alpha: 0.7 } } }}
  />,
)
