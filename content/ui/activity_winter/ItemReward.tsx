import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { PrizeSlot, trackStates } from '../theme/cells'

/** One reward of a level. A tap takes it, or offers the pass that it needs; else it tells of the item. */
export const ItemReward = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { state: [...trackStates, 'pass not bought'] },
  },
  <PrizeSlot>
    <image left={-4} top={-4} src={icon('locked', 36)} show={{ state: 'pass not bought' }} />
    <graph name="mouse_mask_get" fill show={{ state: ['can be claimed', 'pass not bought'] }} />
  </PrizeSlot>,
)
