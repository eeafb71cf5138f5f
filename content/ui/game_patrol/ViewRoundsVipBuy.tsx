import { component } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { Host } from '../theme/Host'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** The offer of the patrol's pass. */
export const ViewRoundsVipBuy = component(
  { width: 560, height: 510 },
  <Panel fill title="patrol_vip" tint="purple">
    <Message
      text={['巡逻带回的金币和箱子永久翻倍！', 'Your patrol brings back twice the gold and boxes, forever!']}
      over={<Host hero="fox" thing="crown" height={180} />}
    />
    <Foot>
      <ButtonPrice name="btn_buy_vip" forMoney width={260} sample={{ title: '¥30' }} />
    </Foot>
  </Panel>,
)
