import { button } from '#views'
import { icon } from '../../art/icons'
import { PrizeSlot, trackStates } from '../theme/cells'

/** A prize on a track of levels or trophies. A lock says that it needs a pass. */
export const ItemTrackPrize = button(
  {
    width: 108,
    height: 108,
    controllers: { state: trackStates, pass: ['free', 'locked'] },
    sample: trackStates.map(state => ({ pages: { state } })),
  },
  <>
    <PrizeSlot center />
    <image left={-2} top={-2} src={icon('locked', 36)} show={{ pass: 'locked' }} />
  </>,
)
