import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Sheet } from '../theme/Panel'
import { Caption, Sentences } from '../theme/texts'

/** A slide of the first co-op battle. A tap anywhere closes it. */
export const ViewGameBattleCooperationDescribe = component(
  theme.stage,
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.7} />
    <column center gap={32} align="center">
      <Sheet align="center">
        <loader name="loader_icon" width={500} height={300} sample={icon('castle', 200)} />
        <Sentences name="text_info" sample="coop_tip_together" most={120} width={500} />
      </Sheet>
      <Caption name="text_close" sample="UI_describe_38" width={500} height={40} />
    </column>
  </>,
)
