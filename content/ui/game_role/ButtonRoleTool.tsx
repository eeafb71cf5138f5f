import { button } from '#views'
import { icon } from '../../art/icons'

/** A small picture that acts on the text beside it. */
export const ButtonRoleTool = button(
  { width: 58, height: 58 },
  <loader name="icon" center width={38} height={38} sample={icon('pencil', 38)} />,
)
