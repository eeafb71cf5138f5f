import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemSeckillGiftNode } from './ItemSeckillGiftNode'

/** The offers that end soon. */
export const ViewSeckillGiftGroup = component(
  { width: 596, height: 900, controllers: { list_num: ['several', 'room for more'] } },
  <Panel fill tint="red" title="entrance_flashSale">
    <Empty
      picture="high-voltage"
      text={['限时低价，过时不候！', 'Low prices, but not for long!']}
      margin={[220, 0, 0, 0]}
      show={{ list_num: 'room for more' }}
    />
    <list
      name="list_gift"
      of={ItemSeckillGiftNode}
      stretch
      grow={1}
      gap={8}
      padding={[8, 0, 0, 0]}
      selection="none"
      sample={3}
    />
  </Panel>,
)
