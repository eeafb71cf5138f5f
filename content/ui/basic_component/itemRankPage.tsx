import { component } from '#views'
import { capsule } from '../../art/frames'
import { Caption } from '../theme/texts'
import { ButtonLeft } from './ButtonLeft'
import { ButtonRight } from './ButtonRight'

/** Turns the pages of a list, of which it is the last row. On paper and on dark ground. */
export const itemRankPage = component(
  { width: 540, height: 62 },
  <row justify="center" gap={10}>
    <ButtonLeft name="btn_left" />
    <stack width={110} height={40}>
      <image fill src={capsule()} />
      <Caption fill name="txt_num" sample="1/12" />
    </stack>
    <ButtonRight name="btn_right" />
  </row>,
)
