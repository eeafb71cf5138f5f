import { component } from '#views'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'
import { Count } from '../theme/texts'

/** Partner that may come with luck. */
export const ItemPartnerDrop = component(
  { width: 64, height: 64 },
  <>
    <QualityFrame quality="purple" />
    <CellPicture name="loader_icon" sample={icon('owl')} />
    <Count text={['?', '?']} right={3} bottom={-2} width={20} height={26} />
  </>,
)
