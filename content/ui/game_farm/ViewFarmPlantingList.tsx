import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemFarmCrop } from './ItemFarmCrop'

/** The choice of a crop. */
export const ViewFarmPlantingList = component(
  { width: 588, height: 728 },
  <Panel fill title={['选择作物', 'Choose a crop']} tint="green">
    <list name="list_crop" of={ItemFarmCrop} grow={1} gap={8} selection="none" sample={4} />
  </Panel>,
)
