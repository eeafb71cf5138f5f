import { component } from '#views'
import { Panel } from '../theme/Panel'
import { GearShelf } from '../theme/shelves'

export const ViewActivityBraveTreasureShop = component(
  {},
  <Panel title={['夺宝商店', 'Ticket shop']} tint="gold" width={610} height={880} padding={12}>
    <GearShelf name="list_shop" />
  </Panel>,
)
