import { component } from '#views'
import { TabList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemTaskAchievementPage } from './ItemTaskAchievementPage'
import { ItemTaskDailyPage } from './ItemTaskDailyPage'

/** Daily tasks and achievements. */
export const ViewTaskMain = component(
  { width: 590, height: 1020, controllers: { btn: ['daily', 'achievements'] } },
  <Panel fill title="entrance_tasks" gap={12}>
    <TabList titles={['UI_describe_112', 'UI_describe_113']} />
    <column grow={1}>
      <ItemTaskDailyPage name="task_daily" fill show={{ btn: 'daily' }} />
      <ItemTaskAchievementPage name="task_achievement" fill show={{ btn: 'achievements' }} />
    </column>
  </Panel>,
)
