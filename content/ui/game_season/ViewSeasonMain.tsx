import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { TimeLeft } from '../theme/lists'
import { Foot, Page } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { ButtonSeasonReturn } from './ButtonSeasonReturn'
import { ItemSeasonPrize } from './ItemSeasonPrize'

const running = { state: 'season' }

/** The road of prizes, the highest on top. */
export const ViewSeasonMain = component(
  {
    width: 640,
    height: 1136,
    controllers: { state: ['season', 'closed'] },
  },
  <Page title="season_road" head={<ButtonHelp name="btn_help" />} gap={10}>
    <stack height={96}>
      <row fill gap={12} show={running}>
        <loader name="loader_season" width={92} height={92} sample={icon('fire', 92)} />
        <loader name="loader_name" grow={1} height={64} />
        <column width={190} gap={2}>
          <Quiet text="UI_describe_118" size={19} align="center" height={28} />
          <TimeLeft width={190} />
        </column>
      </row>
      <Caption text="season_closed" size={30} show={{ state: 'closed' }} />
    </stack>
    <column grow={1}>
      <list name="list_prize" of={ItemSeasonPrize} align="center" selection="none" grow={1} sample={5} />
      <ButtonSeasonReturn name="btn_return" left={10} top={4} />
    </column>
    <Foot>
      <row live grow={1} justify="center" gap={16} height={76}>
        <ButtonSecond name="btn_statues" title={['赛季雕像', 'Statues']} width={240} show={running} />
        <ButtonMain name="btn_challenge" title="season_challenge" icon={icon('rosette', 42)} width={300} />
      </row>
    </Foot>
  </Page>,
)
