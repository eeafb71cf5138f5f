import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'
import { ItemLostReward } from './ItemLostReward'

/** The rewards for a master's lost time. */
export const ViewLostTimeReward = component(
  { width: 570, height: 680 },
  <Panel fill title="apprentice_lost_time_title">
    <Sentences text="apprentice_lost_time_info" size={24} most={120} alignSelf="center" />
    <list name="item_list" of={ItemLostReward} gap={8} align="center" selection="none" grow={1} sample={3} />
  </Panel>,
)
