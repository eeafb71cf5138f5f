import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemFeastRewardItem } from './ItemFeastRewardItem'

/** What a day's feast value brings. */
export const ViewUnionFeastReward = component(
  { width: 590 },
  <Panel width={590} title={['次日奖励', "Tomorrow's reward"]} gap={10}>
    <Heading name="txt_feast_value" sample="Feast points: 12,000" align="center" height={40} />
    <list
      name="list_feast_reward"
      of={ItemFeastRewardItem}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      height={702}
      sample={5}
    />
  </Panel>,
)
