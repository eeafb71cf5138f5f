import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, trackStates } from '../theme/cells'

const waiting = { state: 'can be claimed' }

/** One reward of a level. A tap takes it, or offers the pass that it needs; else it tells of the item. */
export const ItemReward = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { state: [...trackStates, 'pass not bought'] },
  },
  <stack fill>
    <ClaimGlow />
    <ItemSlot on={paleWhenClaimed} />
    <image fill src={cellHighlight()} show={waiting} />
    <ViewTipRedPoint right={-4} top={-4} pages={{ isShow: 'shown' }} show={waiting} />
    <ClaimedMark />
    <image left={-4} top={-4} src={icon('locked', 36)} show={{ state: 'pass not bought' }} />
    <graph name="mouse_mask_get" fill show={{ state: ['can be claimed', 'pass not bought'] }} />
  </stack>,
)
