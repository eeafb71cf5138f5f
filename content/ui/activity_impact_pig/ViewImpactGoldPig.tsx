import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemGoldPig } from './ItemGoldPig'

/** The pig over the end of a battle. */
export const ViewImpactGoldPig = component(
  { width: 580, height: 780 },
  <Panel fill tint="gold" title="event_10124">
    <ItemGoldPig name="item_pig" alignSelf="center" />
  </Panel>,
)
