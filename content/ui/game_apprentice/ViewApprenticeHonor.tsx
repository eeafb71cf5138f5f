import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemTask } from '../basic_component/ItemTask'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'

/** The honours of a master. */
export const ViewApprenticeHonor = component(
  { width: 590, height: 770 },
  <Panel fill tint="gold" title="apprentice_honour">
    <list name="list_task" of={ItemTask} gap={8} align="center" selection="none" grow={1} sample={3} />
    <Foot>
      <ButtonSecond name="btn_lost_time" title="apprentice_lost_time_title" width={300} />
    </Foot>
  </Panel>,
)
