import { component } from '#views'
import { Caption } from '../theme/texts'

/** Over the entrances of one kind. It is as wide as the panel's list, so that they begin a line of their own. */
export const ItemGiftHeading = component(
  { width: 532, height: 36 },
  <Caption
    name="txt_title"
    sample="gifts_events"
    size={26}
    align={undefined}
    left={8}
    top={0}
    height={34}
    width={400}
  />,
)
