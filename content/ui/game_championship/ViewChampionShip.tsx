import { component } from '#views'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'
import { Panel } from '../theme/Panel'
import { Body, Note, Title } from '../theme/texts'

/** The ranking of the player's division. */
export const ViewChampionShip = component(
  { controllers: { type: ['new player', 'fight', 'cooperation'] } },
  <Panel
    head={
      <Title
        text={['新手锦标赛', 'Rookie Cup']}
        on={{
          type: {
            fight: { text: ['对战锦标赛', 'Versus Cup'] },
            cooperation: { text: ['合作锦标赛', 'Co-op Cup'] },
          },
        }}
      />
    }
    tint="gold"
    width={596}
  >
    <column grow={1} align="center" gap={8}>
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
        grow={1}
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
