import { component } from '#views'
import { Panel } from '../theme/Panel'
import { TaskList } from '../theme/shelves'

export const ViewGodAndDevilTask = component(
  { width: 604, height: 660 },
  <Panel fill title={['神魔任务', 'Tasks']} tint="gold" padding={12}>
    <TaskList />
  </Panel>,
)
