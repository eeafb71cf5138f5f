import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemWishingPoolReward } from './ItemWishingPoolReward'

export const ViewActivityWishingPoolReward = component(
  {},
  <Panel title={['各轮奖励', 'All rounds']} tint="purple">
    <list
      name="list_reward"
      of={ItemWishingPoolReward}
      gap={8}
      selection="none"
      grow={1}
      height={828}
      sample={3}
    />
  </Panel>,
)
