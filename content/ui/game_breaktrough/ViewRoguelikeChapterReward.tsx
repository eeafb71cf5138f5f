import { component } from '#views'
import { ItemTask } from '../basic_component/ItemTask'
import { Panel } from '../theme/Panel'

/** The tasks of the chapters. */
export const ViewRoguelikeChapterReward = component(
  { width: 600, height: 900 },
  <Panel fill title={['章节任务', 'Chapter tasks']}>
    <list name="list_task" of={ItemTask} gap={8} align="center" selection="none" grow={1} sample={4} />
  </Panel>,
)
