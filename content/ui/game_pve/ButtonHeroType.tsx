import { component } from '#views'
import { icon } from '../../art/icons'

/** Profession mark on the hero card. */
export const ButtonHeroType = component(
  { width: 40, height: 40 },
  <loader name="loader_profession_icon" fill sample={icon('crossed-swords', 48)} />,
)
