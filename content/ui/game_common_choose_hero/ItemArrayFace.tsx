import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'

/** On a line-up's tab: a hero, or the place of one. */
export const ItemArrayFace = component(
  { width: 30, height: 36 },
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.35} radius={8} />
    <loader name="loader_face" fill sample={icon('ninja', 36)} />
  </>,
)
