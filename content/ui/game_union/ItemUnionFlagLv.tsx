import { component } from '#views'
import { star } from '../../art/marks'
import { Count } from '../theme/texts'
import { flag } from './art'

/** A guild's flag with its level. */
export const ItemUnionFlagLv = component(
  { width: 92, height: 92, passThrough: true },
  <>
    <loader name="loader_union" fill sample={flag(1)} />
    <loader name="loader_union_lv" right={-6} bottom={-4} width={46} height={46} sample={star('blue', 56)} />
    <Count
      name="txt_unionlevel"
      sample="3"
      size={19}
      align="center"
      right={-6}
      bottom={-6}
      width={46}
      height={46}
    />
  </>,
)
