import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'
import { ItemSeasonInfo } from './ItemSeasonInfo'

/** Welcomes the player to a new season. */
export const ViewSeasonInfo = component(
  { width: 590, height: 836 },
  <Panel fill tint="purple" head={<loader name="loader_title" height={60} />}>
    <stack height={190}>
      <loader name="loader_theme" fill mode="fill" alpha={0.15} />
      <Sentences name="txt_help" text="season_help_info" size={24} most={190} width={520} />
    </stack>
    <list name="list_info" of={ItemSeasonInfo} gap={10} align="center" selection="none" grow={1} sample={3} />
    <Foot>
      <ButtonMain name="btn_confirm" title={['出发', "Let's go"]} width={280} />
    </Foot>
  </Panel>,
)
