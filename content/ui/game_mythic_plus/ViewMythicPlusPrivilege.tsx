import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemMythicPlusPrize } from './ItemMythicPlusPrize'

/** The mode's card. */
export const ViewMythicPlusPrivilege = component(
  { controllers: { life_card: ['not owned', 'owned'] } },
  <Panel width={600} tint="purple" title="mythic_card" gap={10}>
    <row gap={16} height={150}>
      <image src={icon('credit-card', 130)} />
      <Body name="txt_info" sample="mythic_card" size={22} grow={1} height={150} />
    </row>
    <ItemMythicPlusPrize name="item_daily" title={['每日奖励', 'Every day']} alignSelf="center" />
    <ItemMythicPlusPrize name="item_weekly" title={['每周奖励', 'Every week']} alignSelf="center" />
    <stack height={76}>
      <ButtonPrice name="btn_buy" forMoney width={300} show={{ life_card: 'not owned' }} />
      <Heading text="mall_owned" align="center" width={300} height={50} show={{ life_card: 'owned' }} />
    </stack>
  </Panel>,
)
