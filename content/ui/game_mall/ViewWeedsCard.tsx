import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** Offers the week card. */
export const ViewWeedsCard = component(
  { width: 580, height: 660 },
  <Panel fill title="mall_card_week" tint="gold">
    <Message
      name="txt_info"
      sample={[
        '7天内，每天2场合作可得双倍奖励，每场计作两场\n今天已没有可翻倍的合作，天数从明天算起',
        'For 7 days, 2 co-op battles a day can pay double. Each counts as two\nNothing left to double today: it counts from tomorrow',
      ]}
      size={25}
      over={<loader name="loader_yueka" width={150} height={150} src={icon('spiral-calendar', 150)} />}
    >
      <DropList width={400} align="center" />
    </Message>
    <Foot>
      <ButtonPrice name="btn_get" forMoney width={260} />
    </Foot>
  </Panel>,
)
