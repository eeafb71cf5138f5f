import { listDialog } from '../theme/listDialog'
import { ItemClosetRank } from './ItemClosetRank'

export const ViewRoleClosetRank = listDialog(ItemClosetRank, {
  title: ['魅力榜', 'Charm ranking'],
  nothing: 'rank_empty',
  foot: <ItemClosetRank name="item_me" alignSelf="center" />,
})
