import { component } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { Host } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** Sells the privilege of faster co-op battles. */
export const ViewCoopRecharge = component(
  {},
  <Panel title="coop_recharge_text_open_speedup" tint="purple">
    <column align="center" gap={20}>
      <Host hero="robot" thing="rocket" height={150} />
      <Body
        text={[
          '永久有效：怪物来得更快，奖励不变。另赠：',
          'Yours for good: monsters come sooner, for the same rewards. Plus these gifts:',
        ]}
        align="center"
        width={500}
        height={68}
      />
      <DropList width={500} align="center" />
      <ButtonPrice name="btn_buy" forMoney sample={{ title: '¥30' }} width={300} />
    </column>
  </Panel>,
)
