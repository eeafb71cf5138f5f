import { component } from '#views'
import { theme } from '../../theme'

/** The text of the announcement, as high as it needs. */
export const ItemNotice = component(
  { width: 520, height: 200 },
  <richtext
    name="txt_content"
    left={0}
    top={0}
    width={520}
    size={26}
    lineGap={8}
    fit="height"
    color={theme.colours.ink}
    sample="UI_describe_73"
  />,
)
