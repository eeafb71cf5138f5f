import { component } from '#views'
import { cellHighlight, emptyCell } from '../../art/frames'
import { mark } from '../../art/marks'
import { theme } from '../../theme'

/** One item that can be swapped with another. */
export const ItemSwap = component(
  {
    width: theme.cell.size,
    height: theme.cell.size,
    controllers: { swap_item: ['normal', 'selected', 'another item is selected'] },
    sample: [{}, { pages: { swap_item: 'selected' } }, { pages: { swap_item: 'another item is selected' } }],
  },
  <>
    <image fill src={emptyCell()} />
    <image fill src={cellHighlight()} show={{ swap_item: 'selected' }} />
    <image center src={mark('swap', 50)} show={{ swap_item: 'another item is selected' }} />
  </>,
)
