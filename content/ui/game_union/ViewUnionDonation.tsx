import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemUnionDonation } from './ItemUnionDonation'

export const ViewUnionDonation = component(
  { width: 590 },
  <Panel width={590} title={['公会捐献', 'Donate']}>
    <row live gap={16} justify="center">
      <ItemUnionDonation name="item_gold" />
      <ItemUnionDonation name="item_video" pages={{ kind: 'video' }} />
    </row>
  </Panel>,
)
