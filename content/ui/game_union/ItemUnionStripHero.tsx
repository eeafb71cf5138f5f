import { button } from '#views'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'

/** A legend on the shop's strip. */
export const ItemUnionStripHero = button(
  { width: 92, height: 100 },
  <>
    <QualityFrame quality="orange" />
    <CellPicture name="icon" sample={icon('ninja', 96)} />
  </>,
)
