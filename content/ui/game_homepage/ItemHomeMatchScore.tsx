import { component } from '#views'
import { Caption } from '../theme/texts'

/** For developers: the hidden score by which opponents are found. */
export const ItemHomeMatchScore = component(
  { width: 160, height: 28, passThrough: true },
  <Caption name="txt_score_match" sample="1286" size={18} fill />,
)
