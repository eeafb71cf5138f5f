import { component } from '#views'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Caption, Title } from '../theme/texts'
import { Packet, Sum } from './ViewGetRedPacket'

export const ViewWithdrawMoney = component(
  {},
  <Packet picture="money-with-wings">
    <Title text={['提现成功！', 'Withdrawn!']} />
    <row live width={440} height={104} justify="center" gap={8}>
      <Sum sample="1.00" />
      <Caption text={['元', 'yuan']} size={30} />
    </row>
    <ButtonMain name="btn_shard" title={['炫耀一下', 'Show off']} width={280} />
    <ButtonClose name="btn_close" right={-12} top={96} />
  </Packet>,
)
