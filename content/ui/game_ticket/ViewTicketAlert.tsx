import { component } from '#views'
import { icon } from '../../art/icons'
import { Foot } from '../theme/Page'
import { Chip, Message, Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { BtnTicketBuy } from './BtnTicketBuy'

/** Offers to pay with recharge tickets. */
export const ViewTicketAlert = component(
  { width: 580, height: 540 },
  <Panel fill title="item_name_52" tint="gold">
    <Message
      name="txt_buy_title"
      sample={['用充值券购买月卡？', 'Buy the Month Card with tickets?']}
      over={<image src={icon('admission-tickets', 120)} />}
    >
      <Chip>
        <Note text={['持有', 'You have']} />
        <Body name="txt_ticket_num" sample="120" />
      </Chip>
    </Message>
    <Foot>
      <BtnTicketBuy name="btn_buy" />
    </Foot>
  </Panel>,
)
