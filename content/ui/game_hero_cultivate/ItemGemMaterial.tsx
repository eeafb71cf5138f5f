import { component } from '#views'
import { icon } from '../../art/icons'
import { Amount } from '../theme/Amount'

/** How many of a material the player has, in the middle of its column. */
export const ItemGemMaterial = component(
  { width: 160, height: 48 },
  <Amount held fill icon="loader_icon" picture={icon('gem-dust', 36)} text="txt_num" sample="12,480" />,
)
