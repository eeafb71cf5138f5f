import { component } from '#views'
import { theme } from '../../theme'

/** The text of a mail; a long one scrolls. */
export const ItemEmailText = component(
  { width: 460, height: 240, scroll: 'vertical' },
  <richtext
    name="txt_content"
    left={0}
    right={0}
    top={0}
    size={theme.text.body}
    color={theme.colours.ink}
    lineGap={10}
    fit="height"
    sample="mail_tips_msg"
  />,
)
