import { component } from '#views'
import { Prompt } from '../theme/agreements'

/** Then: asks for the privacy policy. */
export const ViewPrivacy = component(
  { width: 580, height: 620 },
  <Prompt
    title={['隐私政策', 'Privacy Policy']}
    drawing="shield"
    read={['查看隐私政策', 'Read the policy']}
    text={[
      '我们只收集运行游戏所需的信息，请阅读并同意《隐私政策》。',
      'We only collect what the game needs to run. Please read and accept the Privacy Policy.',
    ]}
  />,
)
