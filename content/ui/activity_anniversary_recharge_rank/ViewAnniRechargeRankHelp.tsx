import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** The rules of the ranking. */
export const ViewAnniRechargeRankHelp = component(
  { width: 580, height: 520 },
  <Panel fill title={['活动规则', 'Rules']}>
    <Body text="anniversary_recharge_help_new" size={24} lineGap={8} grow={1} />
    <Note
      name="txt_least"
      sample={['前10名的奖励需累计充值满¥1000', 'Rewards for the top 10 need a total of ¥1000']}
      align="center"
      height={32}
    />
    <Foot live>
      <ButtonSecond name="btn_go" title={['兑换手办', 'Order a figure']} width={250} />
      <ButtonMain name="btn_confirm" title={['确定', 'OK']} width={250} />
    </Foot>
  </Panel>,
)
