import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'

/** A scene skill that is still to come, on the bar of the time. */
export const ItemMythicPlusSeasonSceneSkill = component(
  { width: 36, height: 36 },
  <>
    <graph fill shape="ellipse" color={theme.colours.night} line={[2, theme.colours.white]} />
    <loader name="loader_icon" center width={27} height={27} sample={icon('shield', 27)} />
  </>,
)
