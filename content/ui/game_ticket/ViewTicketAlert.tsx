import { component } from '#views'
import { icon } from '../../art/icons'
import { Foot } from '../theme/Page'
import { Chip, Message, Question } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { BtnTicketBuy } from './BtnTicketBuy'

/** Offers to pay with recharge tickets. */
export const ViewTicketAlert = component(
  { width: 580, height: 480 },
  <Question>
    <Message
      name="txt_buy_title"
      size={32}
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
  </Question>,
)
