import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemDuelMatchRank } from './ItemDuelMatchRank'

export const ViewDuelMatchRank = component(
  { width: 604, height: 1020, controllers: { join: ['joined', 'not joined'], null: ['filled', 'empty'] } },
  <Panel fill title={['排行榜', 'Ranking']} tint="purple" padding={12} gap={6}>
    <list name="list_rank" of={ItemDuelMatchRank} stretch gap={6} selection="none" grow={1} sample={3} />
    <ItemDuelMatchRank name="itemMe" show={{ join: 'joined' }} />
    <Note
      text="duel_match_no_team"
      align="center"
      left={20}
      right={20}
      bottom={70}
      height={70}
      show={{ join: 'not joined' }}
    />
    <Empty picture="trophy" text="rank_empty" show={{ null: 'empty' }} />
  </Panel>,
)
