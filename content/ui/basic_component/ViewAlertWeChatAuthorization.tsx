import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ButtonMain } from './ButtonMain'
import { ButtonSecond } from './ButtonSecond'

/** Asks for the user-info permission; the host's own button lies over the confirm button. */
export const ViewAlertWeChatAuthorization = component(
  { width: 580, height: 420 },
  <Panel fill title={['授权', 'Permission']} close={false}>
    <Body name="txt_auth" sample="授权后可以使用你的头像和昵称" align="center" grow={1} />
    <row justify="center" gap={20}>
      <ButtonSecond name="btn_cancel" title="UI_describe_12" />
      <ButtonMain name="btn_ensure" title={['授权', 'Allow']} />
    </row>
  </Panel>,
)
