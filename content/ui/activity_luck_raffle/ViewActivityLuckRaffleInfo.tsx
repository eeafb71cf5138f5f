import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemRateText } from './ItemRateText'

export const ViewActivityLuckRaffleInfo = component(
  {},
  <Panel title="luck_raffle_text_help_info" titleName="txt_info">
    <list
      name="list_rate"
      of={ItemRateText}
      stretch
      grow={1}
      gap={6}
      selection="none"
      height={590}
      sample={8}
    />
  </Panel>,
)
