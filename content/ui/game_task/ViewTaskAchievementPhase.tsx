import { component } from '#views'
import { ItemTask } from '../basic_component/ItemTask'
import { Panel } from '../theme/Panel'

/** All prizes for achievement points. */
export const ViewTaskAchievementPhase = component(
  { width: 590, height: 860 },
  <Panel fill tint="purple" titleName="txt_title" title={['成就奖励', 'Point rewards']}>
    <list name="list_phase" of={ItemTask} gap={8} align="center" selection="none" grow={1} sample={4} />
  </Panel>,
)
