import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ItemPlayerRank } from '../basic_component/ItemPlayerRank'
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
      <ButtonIcon
        name="btn_prize"
        icon={icon('wrapped-gift', 76)}
        sample={{ title: '' }}
        left={0}
        top={-84}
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
