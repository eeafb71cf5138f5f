import { component } from '#views'
import { Panel } from '../theme/Panel'
import { TaskList } from '../theme/shelves'

export const ViewBingoTask = component(
  { width: 580, height: 850 },
  <Panel fill title={['每日任务', 'Daily tasks']}>
    <TaskList />
  </Panel>,
)
