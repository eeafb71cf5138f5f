import { component } from '#views'
import { ItemTask } from '../basic_component/ItemTask'
import { Panel } from '../theme/Panel'

/** The prizes for inviting so many friends. */
export const ViewDeedFriendNew = component(
  { width: 590, height: 850 },
  <Panel fill title={['邀请任务', 'Invitation goals']}>
    <list name="list_task" of={ItemTask} gap={8} align="center" selection="none" grow={1} sample={4} />
  </Panel>,
)
