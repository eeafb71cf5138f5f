import { button } from '#views'
import { theme } from '../../theme'
import { ItemGridRender } from '../game_items/ItemGridRender'

/** The prize at the end of the score bar. */
export const ButtonPatrolPrize = button(
  { width: theme.cell.size, height: theme.cell.size },
  <ItemGridRender name="item" touchable={false} />,
)
