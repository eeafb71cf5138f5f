import { button } from '#views'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { CellPicture, QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'

/** A skin in the strip. It stands still: only the chosen one is alive. */
export const ItemHeroSkinCell = button(
  {
    width: 84,
    height: 92,
    controllers: {
      quality: qualities,
      is_have: ['not owned', 'owned', 'worn'],
      lasts: ['for good', 'for a time'],
    },
  },
  <>
    <QualityFrame pages={qualities} />
    <CellPicture name="icon" sample={icon('ninja')} />
    <image right={-6} top={-3} src={icon('locked', 32)} show={{ is_have: 'not owned' }} />
    <image left={-6} bottom={-3} src={icon('hourglass-not-done', 32)} show={{ lasts: 'for a time' }} />
    <image right={-6} top={-3} src={done(34)} show={{ is_have: 'worn' }} />
  </>,
)
