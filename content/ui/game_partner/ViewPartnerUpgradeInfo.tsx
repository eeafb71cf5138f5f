import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemPartnerUpgradeInfo } from './ItemPartnerUpgradeInfo'

/** Where a partner is met, and its levels. */
export const ViewPartnerUpgradeInfo = component(
  { width: 570, height: 672 },
  <Panel fill titleName="txt_title" sample="item_name_624501">
    <Note name="txt_source" sample="item_source_624503" align="center" size={23} height={116} />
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
