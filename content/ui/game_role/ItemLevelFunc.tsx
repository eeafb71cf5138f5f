import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CellPicture, QualityFrame } from '../theme/cells'

/** One function that a new level unlocks. */
export const ItemLevelFunc = component(
  { width: theme.cell.size, height: theme.cell.size },
  <>
    <QualityFrame />
    <CellPicture name="loader_icon" sample={icon('calendar', 72)} />
  </>,
)
