import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { chestPrizes } from './guildChests'

const openDetails = panelOnDemand(
  () => import('./union_detailed/UnionDetailedMainControl'),
  'UnionDetailedMainControl',
)

export const plugIn = (): void => void prizePlaces.push({ prizes: chestPrizes, open: openDetails })
