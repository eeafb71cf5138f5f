import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { ItemFarmLease } from './ItemFarmLease'

/** The leases of a land. */
export const ViewFarmLease = component(
  { width: 560, height: 650, controllers: { isGet: ['not leased', 'leased'] } },
  <Panel fill title={['租用土地', 'Lease a field']} tint="green" gap={10}>
    <Body name="txt_prompt" sample="farm_lease_no_seed" align="center" height={70} />
    <list
      name="list_lease"
      of={ItemFarmLease}
      grow={1}
      gap={8}
      selection="none"
      sample={3}
      on={{ isGet: { 'not leased': { extend: [0, 40] } } }}
    />
    <Note
      name="txt_time"
      align="center"
      height={30}
      sample="farm_permanent_lease"
      show={{ isGet: 'leased' }}
    />
  </Panel>,
)
