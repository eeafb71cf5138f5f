import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { Count } from '../theme/texts'

/** A kind of gift that the hero has picked up, and how many. */
export const ButtonSkill = component(
  { width: 60, height: 60 },
  <>
    <image fill src={emptyCell()} />
    <loader name="loader_icon" center width={46} height={46} />
    <Count name="txt_num" right={2} bottom={0} width={24} size={22} sample="4" />
  </>,
)
