import { component } from '#views'
import { TabList } from '../theme/lists'
import { OddsByLevel } from '../theme/mythic'
import { Panel } from '../theme/Panel'

/** The weekly treasures of every level. */
export const ViewMythicPlusTreasurePreview = component(
  { width: 600, height: 920 },
  <Panel fill tint="gold" title={['下周宝藏', "Next week's treasure"]}>
    <TabList titles={['mythic_plus_treasure_priview_max_title', 'mythic_plus_treasure_priview_min_title']} />
    <OddsByLevel />
  </Panel>,
)
