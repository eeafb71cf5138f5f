import { listDialog } from '../theme/listDialog'
import { ItemForeverLog } from './ItemForeverLog'

export const ViewForeverLog = listDialog(ItemForeverLog, {
  title: ['战报', 'Match log'],
  tabs: ['union_forever_tab_union_log', 'union_forever_tab_my_log'],
  nothing: ['还没有对战', 'No matches yet'],
})
