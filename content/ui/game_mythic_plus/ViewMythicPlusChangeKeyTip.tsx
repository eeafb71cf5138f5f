import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** Asks once more before the key is changed. */
export const ViewMythicPlusChangeKeyTip = component(
  {},
  <Panel title={['更换钥匙', 'Change the key']}>
    <Body name="txt_tip1" text="mythic_plus_change_key_tip1" align="center" height={60} />
    <Heading name="txt_tip2" text="mythic_plus_change_key_tip2" align="center" height={44} />
    <CheckBoxCommon name="checkbox" title="common_checkbox_dailty_tips" width={330} alignSelf="center" />
    <Foot>
      <ButtonSecond name="btn_cancel" title="answer_keep" />
      <ButtonMain name="btn_ensure" title="answer_change" />
    </Foot>
  </Panel>,
)
