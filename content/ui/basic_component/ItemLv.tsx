import { component } from '#views'
import { plate } from '../../art/frames'
import { Caption } from '../theme/texts'

/** Level badge. */
export const ItemLv = component(
  { width: 56, height: 34 },
  <>
    <image fill src={plate('blue')} />
    <Caption name="txt_lv" sample="12" size={20} left={4} right={4} top={0} bottom={4} />
  </>,
)
