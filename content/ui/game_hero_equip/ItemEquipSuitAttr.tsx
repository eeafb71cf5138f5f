import { component } from '#views'
import { theme } from '../../theme'
import { Note } from '../theme/texts'

/** One effect of a suit: what it takes, and what it does. */
export const ItemEquipSuitAttr = component(
  { width: 500, height: 44, controllers: { color: ['asleep', 'active'] } },
  <Note
    name="txt_info"
    sample="[2 pcs] 10% more attack"
    size={20}
    fill
    on={{ color: { active: { color: theme.tints.green[2] } } }}
  />,
)
