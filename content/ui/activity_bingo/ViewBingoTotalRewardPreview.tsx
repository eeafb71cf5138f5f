import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemBingoTotalReward } from './ItemBingoTotalReward'

export const ViewBingoTotalRewardPreview = component(
  {},
  <Panel title={['累计奖励', 'Prizes for draws']} tint="gold">
    <list
      name="list_items"
      of={ItemBingoTotalReward}
      layout="grid"
      align="center"
      gap={10}
      selection="none"
      grow={1}
      height={352}
      sample={6}
    />
  </Panel>,
)
