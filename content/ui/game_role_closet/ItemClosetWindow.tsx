import { component } from '#views'
import { photoFrame } from '../../art/frames'
import { theme } from '../../theme'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'

/** What a tile shows of a figure: all of it, or a single piece from near. */
export const ItemClosetWindow = component(
  { width: 176, height: 190, clip: true },
  <>
    <graph fill color={theme.colours.paperEdge} />
    <ItemRoleFigure name="item_role" left={18} top={0} />
    <image fill src={photoFrame()} />
  </>,
)
