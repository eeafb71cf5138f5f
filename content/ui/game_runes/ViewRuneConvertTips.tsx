import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'

/** Tells that old runes can be converted. */
export const ViewRuneConvertTips = component(
  {},
  <Panel title="rune_stone_title" tint="purple">
    <image src={icon('alembic', 160)} alignSelf="center" />
    <Body name="txt_tips" text="rune_convert_tips_info" align="center" height={80} />
    <Foot>
      <ButtonMain name="btn_enter" title="common_tips_goto" width={260} />
    </Foot>
  </Panel>,
)
