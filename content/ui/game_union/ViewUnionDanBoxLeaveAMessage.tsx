import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Field } from '../theme/Field'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** A few words on a box. */
export const ViewUnionDanBoxLeaveAMessage = component(
  { width: 590 },
  <Panel width={590} title={['宝箱留言', 'Leave a message']} gap={10}>
    <Field name="txt_content" prompt="UI_describe_27" size={24} />
    <Note name="txt_input_words" sample="Room left: 20" align="right" height={28} />
    <Foot>
      <ButtonSecond name="btn_cancel" title={['取消', 'Cancel']} />
      <ButtonMain name="btn_ensure" title="UI_describe_28" width={260} />
    </Foot>
  </Panel>,
)
