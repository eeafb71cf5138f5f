import { component } from '#views'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Field } from '../theme/Field'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** The real-name check: the player gives name and identity number. */
export const ViewCidTesting = component(
  {
    width: 580,
    height: 640,
    controllers: { isClose: ['may not be closed, close button hidden', 'may be closed'] },
    sample: [{ pages: { isClose: 'may be closed' } }],
  },
  <>
    <Panel fill titleName="txt_title" title="UI_describe_7" close={false} gap={10}>
      <Message name="txt_desc" text="UI_describe_4" size={24} />
      <Body name="txt_name" text="UI_describe_2" />
      <Field name="txt_input_name" sample="张小明" />
      <Body name="txt_cid" text="UI_describe_3" />
      <Field name="txt_input_cid" sample="11010519491231002X" />
      <Foot margin={[14, 0, 0, 0]}>
        <ButtonMain name="btn_testing" title="UI_describe_1" width={260} />
      </Foot>
    </Panel>
    <ButtonClose name="btn_close" right={-12} top={-14} show={{ isClose: 'may be closed' }} />
  </>,
)
