import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemSeckillGiftNode } from './ItemSeckillGiftNode'

/** The offers that end soon. */
export const ViewSeckillGiftGroup = component(
  { width: 596, height: 900 },
  <Panel fill tint="red" title="entrance_flashSale">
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
