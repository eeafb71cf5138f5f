import { component } from '#views'
import { TimeLeft } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { GearShelf } from '../theme/shelves'
import { Body } from '../theme/texts'

export const ViewActivityWishingPoolRecharge = component(
  { width: 610, height: 980 },
  <Panel fill title={['许愿礼包', 'Wishing packs']} tint="gold" padding={12} gap={8}>
    <row padding={[0, 6, 0, 10]} gap={10}>
      <Body name="txt_info" text="wish_pool_recharge_activity_txt_info" size={22} height={60} grow={1} />
      <TimeLeft name="txt_time_num" width={190} justify="end" />
    </row>
    <GearShelf />
  </Panel>,
)
