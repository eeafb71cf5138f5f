import { component } from '#views'
import { Body } from '../theme/texts'

/** One source of the damage bonus. */
export const ItemRolePromptInfo = component(
  { width: 280, height: 36 },
  <row fill gap={8}>
    <Body name="txt_addition" sample="txt_gem_addition_tip" size={22} grow={1} height={32} />
    <Body name="txt_num" sample="+120.4%" size={22} align="right" width={110} height={32} />
  </row>,
)
