import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** Sells the patrol's VIP pass. */
export const ViewRoleRoundsVipBuy = component(
  { controllers: { is_buy: ['for sale', 'bought'] } },
  <Panel title={['巡逻特权', 'Patrol VIP']} tint="gold">
    <image src={icon('crown', 160)} alignSelf="center" />
    <Body text={['让每次巡逻收获更多', 'Get more out of every patrol']} align="center" />
    <Foot live>
      <ButtonMain name="btn_buy_vip" sample={{ title: '¥30' }} width={260} show={{ is_buy: 'for sale' }} />
      <Note text="closet_owned" size={28} show={{ is_buy: 'bought' }} />
    </Foot>
  </Panel>,
)
