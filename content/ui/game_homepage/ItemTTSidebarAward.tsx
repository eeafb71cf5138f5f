import { component } from '#views'
import { done } from '../../art/marks'
import { ItemSlot } from '../theme/cells'

/** Reward of the side-bar task. */
export const ItemTTSidebarAward = component(
  {
    width: 92,
    height: 92,
    controllers: { receive: ['open', 'claimed'] },
    sample: [{}, { pages: { receive: 'claimed' } }],
  },
  <>
    <ItemSlot fill on={{ receive: { claimed: { alpha: 0.5 } } }} />
    <image center src={done()} show={{ receive: 'claimed' }} />
  </>,
)
