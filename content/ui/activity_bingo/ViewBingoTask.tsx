import { component } from '#views'
import { Panel } from '../theme/Panel'
import { TaskList } from '../theme/shelves'

export const ViewBingoTask = component(
  {},
  <Panel title={['每日任务', 'Daily tasks']} height={850}>
    <TaskList />
  </Panel>,
)
