import { component } from '#views'
import { icon } from '../../art/icons'
import { QualityFrame } from '../theme/cells'
import { allQualities } from '../theme/pages'

/** One of the heroes whose cards a chest may hold. */
export const ItemBoxPreviewHero = component(
  { width: 64, height: 64, controllers: { quality: allQualities } },
  <>
    <QualityFrame pages={allQualities} />
    <loader name="loader_icon" left={6} right={6} top={4} bottom={10} sample={icon('ninja')} />
  </>,
)
