import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'
import { SideButton } from '../theme/leagues'
import { listDialog, Rows } from '../theme/listDialog'
import { ItemUnionBattleRank } from './ItemUnionBattleRank'

const guilds = { btn_state: 'guilds' }
const members = { btn_state: 'members' }

export const ViewForeverUnionRank = listDialog(
  <>
    <Rows name="list_union_rank" of={ItemUnionBattleRank} show={guilds} />
    <Rows name="list_union_in_rank" of={ItemPlayerRank} show={members} />
  </>,
  {
    title: ['联赛排行', 'League ranking'],
    tabs: ['union_forever_tab_union_rank', 'union_forever_tab_my_rank'],
    nothing: 'rank_empty',
    controllers: { btn_state: ['guilds', 'members'] },
    head: (
      <SideButton
        name="btn_prize"
        picture="wrapped-gift"
        title={['奖励', 'Prizes']}
        left={0}
        top={-92}
        scale={0.7}
      />
    ),
    foot: (
      <stack>
        <ItemUnionBattleRank name="item_union_myself" show={guilds} />
        <ItemPlayerRank name="item_my_rank" show={members} />
      </stack>
    ),
  },
)
