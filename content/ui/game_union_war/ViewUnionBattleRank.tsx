import { listDialog } from '../theme/listDialog'
import { ItemUnionBattleRank } from './ItemUnionBattleRank'

export const ViewUnionBattleRank = listDialog(ItemUnionBattleRank, {
  title: ['公会排行', 'Top guilds'],
  tabs: ['union_grade_7', 'union_grade_6'],
  nothing: 'rank_empty',
  foot: <ItemUnionBattleRank name="item_rankSelf" alignSelf="center" />,
})
