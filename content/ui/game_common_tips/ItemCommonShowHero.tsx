import { button } from '#views'
import { icon } from '../../art/icons'
import { CellPicture, QualityFrame } from '../theme/cells'

/** One hero of the floating list. */
export const ItemCommonShowHero = button(
  {
    width: 108,
    height: 126,
    press: 0.94,
    controllers: { show_bg: ['without background', 'with background'] },
    sample: [{ pages: { show_bg: 'with background' } }, { pages: { show_bg: 'without background' } }],
  },
  <>
    <QualityFrame quality="red" show={{ show_bg: 'with background' }} />
    <CellPicture name="loader_hero" sample={icon('ninja', 108)} />
  </>,
)
