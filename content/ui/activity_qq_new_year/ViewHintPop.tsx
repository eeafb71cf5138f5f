import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonClose } from '../basic_component/ButtonClose'
import { Caption, Title } from '../theme/texts'
import { Packet } from './ViewGetRedPacket'

/** A withdrawal is had for a video. */
export const ViewHintPop = component(
  {},
  <Packet picture="money-bag">
    <Title text={['提现', 'Withdraw']} size={44} />
    <Caption name="withdrae_tips_txt" sample="qq_new_year_withdraw_ask" size={28} width={440} height={110} />
    <ButtonAd name="btn_reward_video" title={['提现', 'Withdraw']} width={280} />
    <ButtonClose name="btn_close" right={-12} top={96} />
  </Packet>,
)
