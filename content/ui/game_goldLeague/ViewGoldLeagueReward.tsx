import { component } from '#views'
import { ItemRankPrize } from '../basic_component/ItemRankPrize'
import { Panel } from '../theme/Panel'

export const ViewGoldLeagueReward = component(
  {},
  <Panel title={['排名奖励', 'Rank rewards']} tint="gold">
    <list
      name="list_prize"
      of={ItemRankPrize}
      stretch
      gap={4}
      selection="none"
      grow={1}
      height={770}
      sample={6}
    />
  </Panel>,
)
