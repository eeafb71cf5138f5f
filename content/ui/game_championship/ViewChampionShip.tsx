import { component } from '#views'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'
import { Panel } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** The ranking of the player's division. */
export const ViewChampionShip = component(
  {},
  <Panel title={['锦标赛', 'Championship']} tint="gold" width={596}>
    <column align="center" gap={8}>
      <row width={540} gap={8}>
        <Body name="txt_time" sample={['距离结束：3天4小时', 'Ends in: 3d 4h']} grow={1} height={40} />
        <ButtonHelp name="btn_help" />
      </row>
      <list
        name="list_rank"
        of={ItemPlayerRank}
        gap={6}
        selection="none"
        width={540}
        height={640}
        sample={6}
      />
      <Note
        name="txt_condition"
        sample="championship_text_enter_match_info"
        align="center"
        width={540}
        height={60}
      />
    </column>
  </Panel>,
)
