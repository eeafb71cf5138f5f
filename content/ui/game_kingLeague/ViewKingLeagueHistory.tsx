import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemKingLeagueHistory } from './ItemKingLeagueHistory'

export const ViewKingLeagueHistory = component(
  {},
  <Panel title={['赛季历史', 'Your seasons']} tint="purple">
    <list
      name="list_history"
      of={ItemKingLeagueHistory}
      gap={4}
      selection="none"
      grow={1}
      height={700}
      sample={5}
    />
  </Panel>,
)
