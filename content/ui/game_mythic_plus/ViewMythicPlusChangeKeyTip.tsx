import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxMiddle } from '../basic_component/CheckBoxMiddle'
import { Foot } from '../theme/Page'
import { Sheet } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** Asks once more before the key is changed: the question is its own title. */
export const ViewMythicPlusChangeKeyTip = component(
  {},
  <Sheet width={580} padding={[42, 20, 26, 20]} close="btn_close">
    <Heading name="txt_tip2" text="mythic_plus_change_key_tip2" size={32} align="center" height={48} />
    <Body name="txt_tip1" text="mythic_plus_change_key_tip1" align="center" height={40} />
    <CheckBoxMiddle name="checkbox" title="common_checkbox_dailty_tips" width={330} alignSelf="center" />
    <Foot>
      <ButtonSecond name="btn_cancel" title="answer_keep" />
      <ButtonMain name="btn_ensure" title="answer_change" />
    </Foot>
  </Sheet>,
)
