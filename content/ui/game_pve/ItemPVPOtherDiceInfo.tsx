import { component } from '#views'
import { cell } from '../../art/frames'
import { icon } from '../../art/icons'
import { punch } from '../theme/battle'
import { byQuality, qualities } from '../theme/pages'
import { Count } from '../theme/texts'

/** One hero of the other player's deck, with its level. */
export const ItemPVPOtherDiceInfo = component(
  {
    width: 42,
    height: 42,
    controllers: { quality: qualities },
    transitions: { levelUp: punch(undefined, 1.6, 400) },
    sample: { pages: { quality: 'purple' } },
  },
  <>
    <loader fill mode="fit" src={cell('none')} on={byQuality()} />
    <loader name="loader_bg" left={4} right={4} top={3} bottom={5} sample={icon('ninja', 72)} />
    <Count name="text_level" sample="2" size={18} right={-1} bottom={-3} width={26} height={22} />
  </>,
)
