import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** Offers the week card. */
export const ViewWeedsCard = component(
  { width: 580, height: 620 },
  <Panel fill title="mall_card_week" tint="gold">
    <Message
      name="txt_info"
      sample={['7天内合作奖励可以翻倍', 'Double co-op rewards for 7 days']}
      size={25}
      over={<loader name="loader_yueka" width={150} height={150} src={icon('spiral-calendar', 150)} />}
    >
      <DropList width={400} align="center" />
    </Message>
    <Foot>
      <ButtonMain name="btn_get" width={260} />
    </Foot>
  </Panel>,
)
