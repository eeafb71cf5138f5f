import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { Team } from '../theme/timedModes'
import { ItemMythicPlusKey } from './ItemMythicPlusKey'

/** The team that a run is about to lock. */
export const ViewMythicPlusLockTeam = component(
  {},
  <Panel width={610} title={['出战队伍', 'Your team']}>
    <ItemMythicPlusKey name="item_key" alignSelf="center" />
    <Team gap={6} />
    <Body name="txt_info" text="mythic_plus_confirm_last_team_array" align="center" height={112} />
    <Foot>
      <ButtonMain name="btn_ensure" title="answer_go_on" width={280} />
    </Foot>
  </Panel>,
)
