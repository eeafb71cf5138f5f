import { button } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption, Count } from '../theme/texts'

/** Mythic plus: the player's key with its level, and their stamina. */
export const ButtonHomeMythic = button(
  { width: 100, height: 60 },
  <>
    <image fill src={plate('red')} />
    <loader name="loader_key" left={8} top={-6} width={44} height={44} sample={icon('old-key', 50)} />
    <Count name="txt_level" sample="5" size={22} align={undefined} left={56} top={5} width={36} height={28} />
    <Caption name="txt_power" sample="100/100" size={18} left={2} right={2} bottom={4} height={22} />
  </>,
)
