import { component } from '#views'
import { Panel } from '../theme/Panel'
import { TaskList } from '../theme/shelves'

/** The prizes for shells spent. */
export const ViewActivityStageRewardPreview = component(
  { width: 610, height: 860 },
  <Panel fill title={['累计奖励', 'Milestones']} padding={12}>
    <TaskList />
  </Panel>,
)
