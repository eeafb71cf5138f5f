import { component } from '#views'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'

/** A player's head picture in its frame. */
export const ItemHead = component(
  { width: 84, height: 84 },
  <>
    <QualityFrame />
    <CellPicture name="loader_head" sample={icon('ninja', 70)} />
    <loader name="loader_frame" left={-6} right={-6} top={-6} bottom={-6} />
  </>,
)
