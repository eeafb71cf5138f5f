import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemTeamPicker } from '../game_common_choose_hero/ItemTeamPicker'
import { Foot, Page } from '../theme/Page'
import { TeamTabs } from '../theme/teams'

/** Fills the three squads of the war. */
export const ViewUnionWarBossSquadConfiguration = component(
  theme.stage,
  <Page title={['队伍配置', 'Your teams']} gap={8}>
    <TeamTabs name="list_team" />
    <ItemTeamPicker name="item_picker" grow={1} />
    <Foot>
      <ButtonSecond name="btn_borrow" title={['借用', 'Borrow']} icon={icon('handshake', 42)} width={200} />
      <ButtonSecond name="btn_lease_hero" title={['出借', 'Lend']} width={140} />
      <ButtonMain name="btn_determine" title={['确定', 'Done']} grow={1} />
    </Foot>
  </Page>,
)
