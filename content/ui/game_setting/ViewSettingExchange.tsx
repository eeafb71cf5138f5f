import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Field } from '../theme/Field'
import { Host } from '../theme/Host'
import { Panel } from '../theme/Panel'

/** Takes a gift code. */
export const ViewSettingExchange = component(
  { width: 580, height: 490, controllers: { platform: ['usual', 'Douyin'] } },
  <Panel fill title="UI_describe_96" tint="gold" justify="between">
    <Host alignSelf="center" hero="riddler" thing="wrapped-gift" height={150} />
    <Field name="txt_input" prompt="GiftChange_blankNum" />
    <stack height={76}>
      <ButtonMain name="btn_exchange" title={['兑换', 'Redeem']} width={280} show={{ platform: 'usual' }} />
      <ButtonMain
        name="btn_douyin"
        title={['领取礼包', 'Get the gift']}
        width={280}
        show={{ platform: 'Douyin' }}
      />
    </stack>
  </Panel>,
)
