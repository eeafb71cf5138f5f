import { component } from '#views'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonRight } from '../basic_component/ButtonRight'
import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'
import { Podium } from '../theme/leagues'
import { Empty } from '../theme/lists'
import { Heading } from '../theme/texts'

const filled = { null_state: 'players' }

/** The hall of fame: a podium, and those who came close. */
export const ItemHallOfFame = component(
  { width: 542, height: 760, controllers: { null_state: ['players', 'nobody yet'] } },
  <column fill gap={10}>
    <row gap={12} show={filled}>
      <ButtonLeft name="btn_left" />
      <Heading
        name="txt_type"
        sample={['上周对战之星', "Last week's versus stars"]}
        align="center"
        grow={1}
        height={44}
      />
      <ButtonRight name="btn_right" />
    </row>
    <Podium height={274} step={34} gap={6} show={filled} />
    <list
      name="list_player"
      of={ItemPlayerRank}
      gap={8}
      align="center"
      selection="none"
      grow={1}
      show={filled}
      sample={4}
    />
    <Empty picture="classical-building" text="rank_empty" show={{ null_state: 'nobody yet' }} />
  </column>,
)
