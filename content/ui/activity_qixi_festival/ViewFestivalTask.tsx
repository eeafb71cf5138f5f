import { component } from '#views'
import { Panel } from '../theme/Panel'
import { TaskList } from '../theme/shelves'

/** The festival's tasks. */
export const ViewFestivalTask = component(
  { width: 580, height: 850 },
  <Panel fill title={['七夕任务', 'Qixi tasks']} tint="purple">
    <TaskList name="item_task" />
  </Panel>,
)
