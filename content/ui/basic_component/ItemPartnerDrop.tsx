import { component } from '#views'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'

/** Partner that battles can bring. */
export const ItemPartnerDrop = component(
  { width: 64, height: 64 },
  <>
    <QualityFrame quality="purple" />
    <CellPicture name="loader_icon" sample={icon('owl')} />
  </>,
)
