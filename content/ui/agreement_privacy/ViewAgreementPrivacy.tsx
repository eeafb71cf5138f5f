import { component } from '#views'
import { Prompt } from '../theme/agreements'

const QQ = 'QQ mini-game wording'

/** At the first start: asks for the user agreement. */
export const ViewAgreementPrivacy = component(
  { width: 580, height: 620, controllers: { state: [QQ, 'wording of all other hosts'] } },
  <Prompt
    title={['用户协议', 'User Agreement']}
    drawing="scroll"
    read={['查看用户协议', 'Read the agreement']}
    text={[
      '进入游戏前，请阅读并同意《用户协议》。',
      'Please read and accept the User Agreement before you play.',
    ]}
    on={{
      state: {
        [QQ]: {
          text: [
            '用QQ账号进入游戏前，请阅读并同意《用户协议》。',
            'Please read and accept the User Agreement before you play with your QQ account.',
          ],
        },
      },
    }}
  />,
)
