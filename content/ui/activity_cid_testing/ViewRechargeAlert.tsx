import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Chip, Message, Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** Why a minor cannot pay, and what they may still spend this month. */
export const ViewRechargeAlert = component(
  {
    width: 580,
    height: 500,
    controllers: { recharge_type: ['notice only, amount hidden', 'with the amount left this month'] },
    sample: [{ pages: { recharge_type: 'with the amount left this month' } }],
  },
  <Panel fill titleName="txt_title" title="UI_describe_11">
    <Message name="txt_info" sample="limit_time_16">
      <Chip width={460} show={{ recharge_type: 'with the amount left this month' }}>
        <Body text={['本月还可充值：', 'Left this month:']} />
        <Heading name="txt_amount" size={28} sample="200元" />
      </Chip>
    </Message>
    <Foot>
      <ButtonMain name="btn_ok" title="UI_describe_1" width={260} />
    </Foot>
  </Panel>,
)
