import { button } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { homeBars } from '../theme/home'
import { Quiet } from '../theme/texts'

/** Stands in the place of a tab that the player has not reached yet. */
export const ButtonHomeTabLocked = button(
  { width: 100, height: homeBars.bottom, press: 0.94, sample: { title: ['公会', 'Guild'] } },
  <>
    <graph right={-1} top={18} bottom={14} width={2} color={theme.colours.nightDeep} opacity={0.45} />
    <loader
      name="icon"
      center="x"
      top={16}
      width={62}
      height={62}
      grayed
      alpha={0.55}
      sample={icon('shield', 84)}
    />
    <image right={10} top={46} src={icon('locked', 34)} />
    <Quiet name="title" size={23} align="center" left={2} right={2} bottom={8} height={32} />
  </>,
)
