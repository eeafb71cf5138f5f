import { component } from '#views'
import { Panel } from '../theme/Panel'
import { GearShelf } from '../theme/shelves'

export const ViewDuelMatchShop = component(
  { width: 616, height: 690 },
  <Panel fill title={['对决商店', 'Duel shop']} tint="purple" padding={12}>
    <GearShelf name="list_shop" />
  </Panel>,
)
