import { component } from '#views'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** Head of the track: what its two sides are. */
export const ItemThemeBoxTop = component(
  { width: 608, height: 48 },
  <row justify="between" padding={[0, 20, 0, 20]}>
    <Caption text={['免费', 'Free']} width={200} height={44} />
    <Caption text="themebox_pass" color={theme.tints.gold[0]} width={200} height={44} />
  </row>,
)
