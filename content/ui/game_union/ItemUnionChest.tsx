import { button } from '#views'
import { chestPicture } from '../../art/chests'
import { ClaimedMark, ClaimPoint, paleWhenClaimed, trackStates } from '../theme/cells'
import { wiggle } from '../theme/motion'

/** A chest that shakes while it waits to be taken. */
export const ItemUnionChest = button(
  {
    width: 140,
    height: 130,
    press: 0.94,
    controllers: { state: trackStates },
    transitions: {
      shake: { auto: -1, page: ['state', 'can be claimed'], steps: wiggle({ child: 'chest', at: 500 }) },
    },
  },
  <>
    <image
      name="chest"
      left={6}
      right={6}
      top={1}
      bottom={1}
      src={chestPicture('golden')}
      on={paleWhenClaimed}
    />
    <ClaimPoint right={0} top={0} />
    <ClaimedMark />
  </>,
)
