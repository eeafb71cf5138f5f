import { component } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ItemSlot } from '../theme/cells'

/** One item of a gift card. */
export const ItemCommonMallGiftGoods = component(
  {
    width: 120,
    height: theme.cell.size,
    passThrough: true,
    controllers: { add: ['last item', 'plus sign after it'] },
    sample: [{ pages: { add: 'plus sign after it' } }, {}],
  },
  <row gap={0}>
    <stack width={theme.cell.size} height={theme.cell.size}>
      <ItemSlot />
      <loader name="loader_box" fill />
    </stack>
    <image src={mark('plus', 28)} show={{ add: 'plus sign after it' }} />
  </row>,
)
