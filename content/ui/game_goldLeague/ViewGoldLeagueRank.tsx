import { component } from '#views'
import { theme } from '../../theme'
import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'
import { Podium } from '../theme/leagues'
import { Empty, TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { Title } from '../theme/texts'

export const ViewGoldLeagueRank = component(
  { ...theme.stage, controllers: { rankType: ['history', 'league'], null: ['ranked', 'empty'] } },
  <Page title="goldLeague_name" backdrop="castle" gap={12}>
    <row height={48}>
      <Title
        text={['上届排行', 'Last league']}
        on={{ rankType: { league: { text: ['本届排行', 'This league'] } } }}
        size={30}
        align={undefined}
        grow={1}
      />
      <TimeLeft width={340} justify="end" />
    </row>
    <Podium />
    <list name="list_rank" of={ItemPlayerRank} stretch gap={6} selection="none" grow={1} sample={4} />
    <Empty picture="trophy" text="goldLeague_word_4" show={{ null: 'empty' }} />
    <ItemPlayerRank name="item_me" width={608} />
  </Page>,
)
