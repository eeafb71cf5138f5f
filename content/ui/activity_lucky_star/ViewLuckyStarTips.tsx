import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { CheckBoxMiddle } from '../basic_component/CheckBoxMiddle'
import { DropList } from '../theme/lists'
import { Sheet } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** A new floor, and the best that it holds. */
export const ViewLuckyStarTips = component(
  { width: 560, height: 600 },
  <Sheet fill close="btn_close" align="center" gap={12}>
    <stack height={160}>
      <image center src={rays(theme.tints.gold[1], 240)} />
      <image src={icon('party-popper', 130)} />
    </stack>
    <Heading
      name="txt_content"
      sample="txt_train_next_tip1"
      size={32}
      align="center"
      width={510}
      height={48}
    />
    <Body name="txt_tip" sample="lucky_star_tips_next_reward" align="center" width={510} height={38} />
    <DropList name="next_list" align="center" width={500} />
    <ButtonMain name="btn_sure" width={280} margin={[16, 0, 0, 0]} />
    <CheckBoxMiddle name="btn_quiet" width={300} title={['今日不再提示', "Don't show again today"]} />
  </Sheet>,
)
