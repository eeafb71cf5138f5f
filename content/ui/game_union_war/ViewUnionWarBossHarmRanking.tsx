import { listDialog } from '../theme/listDialog'
import { ItemUnionWarHarmRank } from './ItemUnionWarHarmRank'

export const ViewUnionWarBossHarmRanking = listDialog(ItemUnionWarHarmRank, {
  title: ['伤害排行', 'Damage ranking'],
  tabs: ['union_war_tab_room', 'union_war_tab_guild'],
  nothing: 'rank_empty',
  foot: <ItemUnionWarHarmRank name="item_rank_me" alignSelf="center" />,
})
