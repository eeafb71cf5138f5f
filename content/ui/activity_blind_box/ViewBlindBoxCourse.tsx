import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemExchangeCourse } from './ItemExchangeCourse'

/** How a figure's code is redeemed. */
export const ViewBlindBoxCourse = component(
  { width: 570, height: 550 },
  <Panel fill title={['兑换教程', 'How to redeem']}>
    <list
      name="item_list"
      of={ItemExchangeCourse}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      sample={3}
    />
  </Panel>,
)
