import { component } from '#views'
import { theme } from '../../theme'
import { ClaimedMark, ItemSlot, paleWhenClaimed } from '../theme/cells'

/** One thing of a present. */
export const ItemOldFriendsAward = component(
  { width: theme.cell.size, height: theme.cell.size, controllers: { state: ['plain', 'claimed'] } },
  <stack fill>
    <ItemSlot on={paleWhenClaimed} />
    <ClaimedMark />
  </stack>,
)
