import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'
import { ItemSeasonInfo } from './ItemSeasonInfo'

/** From one edge of the panel to the other, right below its head. */
const WIDE = { left: -20, right: -20, top: -20, bottom: 0 }

/** Welcomes the player to a new season. */
export const ViewSeasonInfo = component(
  { width: 590, height: 836 },
  <Panel fill tint="purple" head={<loader name="loader_title" height={60} />}>
    <stack height={170}>
      <graph {...WIDE} color={theme.tints.purple[2]} />
      <loader name="loader_theme" {...WIDE} mode="fill" />
      <Sentences
        name="txt_help"
        text="season_help_info"
        size={24}
        color={theme.colours.white}
        align={undefined}
        valign="middle"
        fit="shrink"
        left={4}
        top={-12}
        width={340}
        height={174}
      />
    </stack>
    <list name="list_info" of={ItemSeasonInfo} gap={10} align="center" selection="none" grow={1} sample={3} />
    <Foot>
      <ButtonMain name="btn_confirm" title={['出发', "Let's go"]} width={280} />
    </Foot>
  </Panel>,
)
