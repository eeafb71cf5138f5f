import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemPartnerUpgradeInfo } from './ItemPartnerUpgradeInfo'

/** The levels of a partner. */
export const ViewPartnerUpgradeInfo = component(
  { width: 570, height: 650 },
  <Panel fill titleName="txt_title" sample="item_name_624501">
    <list
      name="list_info"
      of={ItemPartnerUpgradeInfo}
      gap={8}
      grow={1}
      align="center"
      selection="none"
      sample={3}
    />
  </Panel>,
)
