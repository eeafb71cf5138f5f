import { button } from '#views'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Caption, Count } from '../theme/texts'

/** Mythic plus: the player's key with its level, and their stamina. */
export const ButtonHomeMythic = button(
  { width: 104, height: 56 },
  <>
    <loader name="loader_key" left={10} top={-6} width={42} height={42} sample={icon('old-key', 50)} />
    <Count name="txt_level" sample="5" size={22} align={undefined} left={56} top={3} width={36} height={28} />
    <Caption name="txt_power" sample="100/100" size={18} left={2} right={2} bottom={0} height={24} />
    <ViewTipRedPoint name="redpoint" left={-4} top={-8} />
  </>,
)
