import { QualityFrame, CellPicture } from '../theme/cells'
import { button } from '#views'
import { icon } from '../../art/icons'

/** A legend on the shop's strip. */
export const ItemUnionStripHero = button(
  { width: 92, height: 100 },
  <>
    <QualityFrame quality="orange" />
    <CellPicture name="icon" sample={icon('ninja', 96)} />
  </>,
)
