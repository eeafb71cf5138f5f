import { component } from '#views'
import { card } from '../../art/frames'
import { done } from '../../art/marks'
import { ItemSlot } from '../theme/cells'

/** One prize, marked once it is won. */
export const ItemAward = component(
  {
    width: 140,
    height: 160,
    controllers: { get: ['not taken', 'claimed'] },
    sample: [{}, { pages: { get: 'claimed' } }],
  },
  <stack fill padding={[0, 0, 8, 0]}>
    <image fill src={card('warm')} on={{ get: { claimed: { src: card('dull') } } }} />
    <ItemSlot scale={1.28} on={{ get: { claimed: { alpha: 0.4 } } }} />
    <image name="img_won" src={done(60)} show={{ get: 'claimed' }} />
  </stack>,
)
