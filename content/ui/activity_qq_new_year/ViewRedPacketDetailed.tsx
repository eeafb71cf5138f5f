import { component } from '#views'
import { TabCommon } from '../basic_component/TabCommon'
import { Empty } from '../theme/lists'
import { Panel, TabBar } from '../theme/Panel'
import { ItemDetailCell } from './ItemDetailCell'

export const ViewRedPacketDetailed = component(
  { controllers: { is_data: ['none', 'entries'] } },
  <Panel title={['红包明细', 'History']} tint="red" height={640}>
    <TabBar>
      <TabCommon name="tab_0" title={['提现', 'Withdrawals']} width={254} />
      <TabCommon name="tab_1" title={['红包', 'Packets']} width={254} />
    </TabBar>
    <list name="list_entries" of={ItemDetailCell} gap={8} grow={1} selection="none" />
    <Empty picture="red-envelope" text={['还没有记录', 'Nothing yet']} show={{ is_data: 'none' }} />
  </Panel>,
)
