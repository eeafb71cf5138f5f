import { component } from '#views'
import { theme } from '../../theme'
import { Empty, TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { Count } from '../theme/texts'
import { ItemKingLeagueRank } from './ItemKingLeagueRank'

export const ViewKingLeagueRank = component(
  { ...theme.stage, controllers: { null: ['ranked', 'empty'] } },
  <Page
    title="kings_league_name"
    gap={10}
    head={<Count name="txt_zone" sample="Dawn zone, group 1" width={220} />}
  >
    <TabList titles={['kings_league_tab_world', 'kings_league_tab_zone']} />
    <list
      name="list_rank"
      of={ItemKingLeagueRank}
      gap={6}
      align="center"
      selection="none"
      grow={1}
      sample={6}
    />
    <Empty picture="trophy" text="goldLeague_word_4" show={{ null: 'empty' }} />
    <ItemKingLeagueRank name="item_me" />
  </Page>,
)
