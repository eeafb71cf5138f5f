import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** The best prizes of a wish. */
export const ViewQiXiAwardPreView = component(
  {},
  <Panel title={['祈福大奖', 'Grand prizes']} tint="purple" gap={24}>
    <Body text="qixi_best_prizes" align="center" height={40} />
    <DropList align="center" gap={24} />
    <Foot>
      <ButtonMain name="btn_confirm" title="common_ensure" width={260} />
    </Foot>
  </Panel>,
)
