import { component } from '#views'
import { star } from '../../art/marks'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'

/** What a pass brings. The best things are marked. */
export const ItemPassPrize = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { show_tital: ['usual', 'marked'] },
    sample: [{ pages: { show_tital: 'marked' } }, {}],
  },
  <>
    <ItemSlot />
    <image right={0} top={0} src={star('gold', 32)} show={{ show_tital: 'marked' }} />
  </>,
)
