import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/** What a level makes of an attribute. */
export const ItemHeroGain = component(
  { width: 124, height: 36 },
  <row fill gap={4}>
    <loader name="loader_icon" width={32} height={32} sample={icon('crossed-swords', 32)} />
    <Body name="txt_value" sample="285.6%" size={22} color={theme.tints.green[2]} width={88} height={34} />
  </row>,
)
