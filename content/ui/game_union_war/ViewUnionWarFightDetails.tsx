import { listDialog } from '../theme/listDialog'
import { ItemUnionWarFightDetails } from './ItemUnionWarFightDetails'

export const ViewUnionWarFightDetails = listDialog(ItemUnionWarFightDetails, {
  title: ['战报', 'Battle log'],
  nothing: ['还没有战斗', 'No battles yet'],
})
