import { component } from '#views'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Panel } from '../theme/Panel'
import { ItemTreasureHuntTotalPrize } from './ItemTreasureHuntTotalPrize'

/** The best prizes of the hunt, and under them those of every round. */
export const ViewTreasureHuntPreview = component(
  { width: 590, height: 920 },
  <Panel fill title={['各层奖励', 'Prizes by floor']} tint="green" gap={10}>
    <list
      name="list_important"
      of={ItemRewardCell}
      layout="row"
      align="center"
      gap={24}
      selection="none"
      height={120}
      sample={4}
    />
    <list
      name="list_round"
      of={ItemTreasureHuntTotalPrize}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      sample={5}
    />
  </Panel>,
)
