import { component } from '#views'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Host } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

export const ViewAlipayHomeTask = component(
  { width: 560, height: 560, controllers: { stage: ['not added', 'added'] } },
  <Panel fill title="entrance_alipayTask">
    <Message
      text={['把游戏添加到支付宝首页即可领奖', 'Add the game to your Alipay home page for a reward']}
      over={
        <stack>
          <Host hero="hexer" thing="pushpin" height={130} />
          <image right={-20} bottom={0} src={done(60)} show={{ stage: 'added' }} />
        </stack>
      }
    >
      <DropList name="list_awards" width={400} align="center" />
    </Message>
    <Foot>
      <ButtonMain name="btn_ensure" title="alipay_task_add" width={280} />
    </Foot>
  </Panel>,
)
