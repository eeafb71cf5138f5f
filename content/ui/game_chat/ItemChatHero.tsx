import { component } from '#views'
import { icon } from '../../art/icons'
import { QualityFrame } from '../theme/cells'
import { qualities } from '../theme/pages'

/** A hero on the card of a room. */
export const ItemChatHero = component(
  { width: 54, height: 60, controllers: { quality: qualities } },
  <>
    <QualityFrame pages={qualities} />
    <loader name="loader_icon" left={4} right={4} top={4} bottom={10} sample={icon('ninja', 46)} />
  </>,
)
