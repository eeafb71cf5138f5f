import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** What the patrol has found so far. */
export const ViewPatrolReward = component(
  {
    width: 580,
    height: 480,
    controllers: { null: ['nothing', 'prizes'] },
    sample: { pages: { null: 'prizes' } },
  },
  <Panel fill title={['巡逻收获', 'Patrol finds']}>
    <Heading name="txt_time" align="center" sample={['已巡逻：7小时59分', 'Patrolled: 7h59m']} />
    <stack grow={1}>
      <DropList width={500} align="center" show={{ null: 'prizes' }} />
      <Body text="patrol_text_info_null" width={500} align="center" show={{ null: 'nothing' }} />
    </stack>
    <Foot>
      <ButtonMain name="btn_ensure" title={['领取', 'Collect']} width={260} />
    </Foot>
  </Panel>,
)
