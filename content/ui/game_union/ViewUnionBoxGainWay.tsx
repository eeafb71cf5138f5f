import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemUnionGainWay } from './ItemUnionGainWay'

/** The day's medals. */
export const ViewUnionBoxGainWay = component(
  { width: 590 },
  <Panel width={590} title={['今日勋章', "Today's medals"]}>
    <list
      name="list_gain_way"
      of={ItemUnionGainWay}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      height={472}
      sample={4}
    />
  </Panel>,
)
