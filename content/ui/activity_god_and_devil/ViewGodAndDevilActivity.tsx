import { component } from '#views'
import { Panel } from '../theme/Panel'
import { GearShelf } from '../theme/shelves'

export const ViewGodAndDevilActivity = component(
  { width: 616, height: 690 },
  <Panel fill title={['神魔礼包', 'Gift packs']} tint="gold" padding={12}>
    <GearShelf name="list_activity" />
  </Panel>,
)
