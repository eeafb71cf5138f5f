import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemChampionShipReward } from './ItemChampionShipReward'

/** The rewards of a division. */
export const ViewChampionShipHelp = component(
  {},
  <Panel title={['排名奖励', 'Rank rewards']} tint="gold">
    <column align="center" gap={16}>
      <list
        name="list_rank"
        of={ItemChampionShipReward}
        gap={6}
        selection="none"
        width={532}
        grow={1}
        height={644}
        sample={5}
      />
      <Note text="UI_describe_21" align="center" width={520} height={40} />
    </column>
  </Panel>,
)
