import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { theme } from '../../theme'

/** Empty item square; item cells are placed into it. */
export const ItemGridRender = component(
  { width: theme.cell.size, height: theme.cell.size, passThrough: true },
  <image name="back" fill src={emptyCell()} />,
)
