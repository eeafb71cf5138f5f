import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Note } from '../theme/texts'

/** One piece of a suit; pale while the suit's hero does not wear it. */
export const ItemEquipSuitName = component(
  { width: 122, height: 78, controllers: { state: ['missing', 'worn', 'offered'] } },
  <column fill align="center">
    <loader
      name="loader_icon"
      width={52}
      height={52}
      sample={icon('dagger', 52)}
      on={{ state: { missing: { alpha: 0.35 } } }}
    />
    <Note
      name="txt_name"
      sample="Royal Dagger"
      size={18}
      align="center"
      width={122}
      height={26}
      on={{ state: { worn: { color: theme.tints.green[2] }, offered: { color: theme.tints.gold[2] } } }}
    />
  </column>,
)
