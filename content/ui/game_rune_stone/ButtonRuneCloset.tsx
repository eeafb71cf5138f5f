import { button } from '#views'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { Caption } from '../theme/texts'

/** The player's figure, which leads to the closet. */
export const ButtonRuneCloset = button(
  { width: 96, height: 104 },
  <>
    <ItemRoleFigure name="item_role" left={-22} top={-58} scale={0.46} touchable={false} />
    <Caption text="closet_title" size={22} left={-6} right={-6} bottom={0} height={32} />
  </>,
)
