import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'
import { itemSkinProbability } from './itemSkinProbability'

/** The odds of a draw. */
export const ViewSkinCommonInfo = component(
  { width: 570, height: 860 },
  <Panel fill titleName="txt_skin_title" title="luck_raffle_text_help_info">
    <stack height={76}>
      <Sentences name="txt_common_dec" sample="txt_skin_draw_commoninfo" size={22} most={70} />
    </stack>
    <list
      name="list_info"
      of={itemSkinProbability}
      gap={4}
      align="center"
      selection="none"
      grow={1}
      sample={4}
    />
  </Panel>,
)
