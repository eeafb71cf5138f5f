import { component } from '#views'
import { Caption } from '../theme/texts'

/** Experience as two texts, of which the first counts up. */
export const ItemHomeExp = component(
  { width: 130, height: 30 },
  <row live fill justify="center">
    <Caption name="txt_num" sample="1240" size={18} />
    <Caption name="txt_max" sample="/2000" size={18} />
  </row>,
)
