import { component } from '#views'
import { Body } from '../theme/texts'
import { ButtonLeft } from './ButtonLeft'
import { ButtonRight } from './ButtonRight'

/** Turns the pages of a list, of which it is the last row. */
export const itemRankPage = component(
  { width: 540, height: 62 },
  <row justify="center" gap={10}>
    <ButtonLeft name="btn_left" />
    <Body name="txt_num" sample="1/12" align="center" width={110} height={40} />
    <ButtonRight name="btn_right" />
  </row>,
)
