import { component } from '#views'
import { pill } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Quiet } from '../theme/texts'

/** News, or a word from the system. */
export const ItemChatMainNotice = component(
  { width: 608, height: 72 },
  <row left={24} right={24} top={4} bottom={4} gap={10} padding={[4, 18, 4, 16]}>
    <image fill src={pill()} />
    <image src={icon('megaphone', 36)} />
    <Quiet name="txt_content" sample="chat_welcome" color={theme.tints.gold[0]} grow={1} height={56} />
  </row>,
)
