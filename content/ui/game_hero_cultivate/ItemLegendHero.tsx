import { component } from '#views'
import { icon } from '../../art/icons'

/** A hero of the team that wears the gem. */
export const ItemLegendHero = component(
  { width: 64, height: 64 },
  <loader name="loader_icon" fill sample={icon('ninja')} />,
)
