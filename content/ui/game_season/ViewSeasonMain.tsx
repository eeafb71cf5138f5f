import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { eventPage } from '../theme/events'
import { TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { seasonFaces } from '../theme/seasons'
import { Caption } from '../theme/texts'
import { ButtonSeasonReturn } from './ButtonSeasonReturn'
import { ItemSeasonPrize } from './ItemSeasonPrize'

const running = { state: 'season' }

/** The road of prizes, the highest on top. */
export const ViewSeasonMain = eventPage(
  {
    ...seasonFaces({ state: ['season', 'closed'] }),
    titleSample: 'season_name_1',
    alone: true,
    help: true,
    time: false,
    head: (
      <>
        <Caption text="season_closed" size={26} align={undefined} width={350} show={{ state: 'closed' }} />
        <TimeLeft holder="time_left" />
      </>
    ),
  },
  <>
    <column grow={1} margin={[-50, 0, 0, 0]}>
      <list name="list_prize" of={ItemSeasonPrize} align="center" selection="none" grow={1} sample={5} />
      <ButtonSeasonReturn name="btn_return" left={0} top={-64} />
    </column>
    <Foot>
      <row live grow={1} justify="center" gap={16} height={76}>
        <ButtonSecond name="btn_statues" title={['赛季雕像', 'Statues']} width={240} show={running} />
        <ButtonMain
          name="btn_challenge"
          title="season_challenge"
          icon={icon('honour-coin', 42)}
          width={300}
        />
      </row>
    </Foot>
  </>,
)
