import { button } from '#views'
import { icon } from '../../art/icons'
import { ClaimedMark, ClaimPoint, paleWhenClaimed, trackStates } from '../theme/cells'
import { wiggle } from '../theme/motion'
import { Caption } from '../theme/texts'

/** The prize for the day's first win. */
export const ButtonGoldLeagueFirstWin = button(
  {
    width: 96,
    height: 104,
    controllers: { state: trackStates },
    transitions: {
      shake: { auto: -1, page: ['state', 'can be claimed'], steps: wiggle({ child: 'gift', at: 600 }) },
    },
  },
  <>
    <image name="gift" center="x" top={0} src={icon('wrapped-gift', 76)} on={paleWhenClaimed} />
    <ClaimPoint right={0} top={-4} />
    <ClaimedMark />
    <Caption text={['每日首胜', 'First win']} size={22} left={-6} right={-6} bottom={0} height={32} />
  </>,
)
