import { component } from '#views'
import { Panel } from '../theme/Panel'
import { TaskList } from '../theme/shelves'

export const ViewDuelMatchTask = component(
  { width: 604, height: 940 },
  <Panel fill title={['对决任务', 'Duel tasks']} tint="purple" padding={12}>
    <TaskList name="list_tasks" />
  </Panel>,
)
