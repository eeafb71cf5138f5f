import { listDialog } from '../theme/listDialog'
import { Note } from '../theme/texts'
import { ItemUnionWarGradePrize } from './ItemUnionWarGradePrize'

export const ViewForeverRankPrize = listDialog(ItemUnionWarGradePrize, {
  title: ['赛季奖励', 'Season rewards'],
  tabs: ['union_forever_tab_guild_prizes', 'union_forever_tab_member_prizes'],
  foot: <Note text="union_forever_prize_info" align="center" height={36} />,
})
