import { button } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, trackStates } from '../theme/cells'

/** A prize on a track of levels or trophies. A lock says that it needs a pass. */
export const ItemTrackPrize = button(
  {
    width: 108,
    height: 108,
    controllers: { state: trackStates, pass: ['free', 'locked'] },
    sample: trackStates.map(state => ({ pages: { state } })),
  },
  <>
    <ClaimGlow />
    <ItemSlot center on={paleWhenClaimed} />
    <image left={2} right={2} top={2} bottom={2} src={cellHighlight()} show={{ state: 'can be claimed' }} />
    <ClaimedMark />
    <image left={-2} top={-2} src={icon('locked', 36)} show={{ pass: 'locked' }} />
  </>,
)
