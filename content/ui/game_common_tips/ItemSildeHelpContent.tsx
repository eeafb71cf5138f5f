import { component } from '#views'
import { theme } from '../../theme'

/** Text that scrolls when it is longer than its box. */
export const ItemSildeHelpContent = component(
  { width: 500, height: 620, scroll: 'vertical' },
  <richtext
    name="txt_msg"
    left={0}
    right={0}
    top={0}
    size={24}
    color={theme.colours.ink}
    lineGap={10}
    fit="height"
    sample="txt_apprentice_help_info_msg"
  />,
)
