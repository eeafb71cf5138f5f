import { component } from '#views'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'

/** What a tile shows of a figure: all of it, or a single piece from near. */
export const ItemClosetWindow = component(
  { width: 176, height: 190, clip: true },
  <ItemRoleFigure name="item_role" left={18} top={0} />,
)
