import { component } from '#views'
import { theme } from '../../theme'
import { ButtonClose } from '../basic_component/ButtonClose'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Caption, Title } from '../theme/texts'
import { Packet, Sum } from './ViewGetRedPacket'

/** Invites to the event. */
export const ViewQQNewYearAlert = component(
  { controllers: { is_max: ['ones', 'tens of thousands'] } },
  <Packet picture="red-paper-lantern">
    <Title text={['新年红包奖池', "New Year's prize pool"]} />
    <row live width={440} height={104} justify="center">
      <Sum sample="8" />
      <Title text={['万', '0,000']} size={80} color={theme.tints.gold[0]} />
      <Caption text={['元', ' yuan']} size={30} />
    </row>
    <row live width={440} height={44} justify="center">
      <Caption name="txt_pople_num" sample="41" />
      <Caption text={['万', '0,000']} show={{ is_max: 'tens of thousands' }} />
      <Caption text={['人正在参与', ' are taking part']} />
    </row>
    <Caption text={['提现以钻石发放', 'Paid out as diamonds']} size={20} />
    <ButtonMain name="btn_go_to" title={['去拆红包', 'Join in']} width={280} />
    <ButtonClose name="btn_close" right={-12} top={96} />
  </Packet>,
)
