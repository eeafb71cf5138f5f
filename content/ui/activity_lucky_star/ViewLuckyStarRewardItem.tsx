import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemRewardList } from './ItemRewardList'

/** The prizes of all floors of a board. */
export const ViewLuckyStarRewardItem = component(
  { width: 590, height: 900 },
  <Panel fill title={['各层奖励', 'Prizes by floor']} tint="purple" padding={16}>
    <list name="item_list" of={ItemRewardList} gap={8} align="center" selection="none" grow={1} sample={3} />
  </Panel>,
)
