import { label } from '#views'
import { icon } from '../../art/icons'

export const ItemHeroFace = label(
  { width: 42, height: 42 },
  <loader name="icon" fill sample={icon('ninja', 42)} />,
)
