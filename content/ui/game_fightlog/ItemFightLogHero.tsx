import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Count } from '../theme/texts'

/** A hero or the gem of a past battle, with its level. */
export const ItemFightLogHero = component(
  { width: 49, height: 50 },
  <>
    <graph fill color={theme.colours.paperEdge} radius={10} />
    <loader name="loader_icon" fill sample={icon('man-mage', 48)} />
    <Count name="txt_level" sample="12" size={18} right={1} bottom={-2} width={30} height={22} />
  </>,
)
