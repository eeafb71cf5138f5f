import { component } from '#views'
import { theme } from '../../theme'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemTeamPicker } from '../game_common_choose_hero/ItemTeamPicker'
import { KeyTabs } from '../theme/mythic'
import { Page } from '../theme/Page'
import { Caption } from '../theme/texts'

/** Five heroes and a gem for every key. */
export const ViewMythicPlusTeam = component(
  { ...theme.stage, controllers: { state: ['hero missing', 'whole', 'locked'] } },
  <Page titleName="txt_key_name" sample="mythic_key_1" gap={8}>
    <KeyTabs name="list_team" />
    <ItemTeamPicker name="item_picker" grow={1} />
    <stack height={76}>
      <Caption
        text="mythic_plus_team_missing_hero"
        width={400}
        height={50}
        show={{ state: 'hero missing' }}
      />
      <ButtonMain
        name="btn_lock"
        title={['确认队伍', 'Confirm teams']}
        width={320}
        show={{ state: 'whole' }}
      />
      <row gap={16} show={{ state: 'locked' }}>
        <Caption text={['解锁队伍', 'Unlock the team']} width={230} height={50} />
        <ButtonCost name="btn_unlock" />
      </row>
    </stack>
  </Page>,
)
