import { component } from '#views'
import { Message, Panel } from '../theme/Panel'
import { ButtonMain } from './ButtonMain'
import { ButtonSecond } from './ButtonSecond'

/** Asks for the user-info permission; the host's own button lies over the confirm button. */
export const ViewAlertWeChatAuthorization = component(
  { width: 580, height: 420 },
  <Panel fill title={['授权', 'Permission']} close={false}>
    <Message name="txt_auth" sample="UI_describe_14" />
    <row justify="center" gap={20}>
      <ButtonSecond name="btn_cancel" title="UI_describe_12" />
      <ButtonMain name="btn_ensure" title={['授权', 'Allow']} />
    </row>
  </Panel>,
)
