import { isTabUnlocked } from '@/modules/home/control/TabBar'
import { HomeTab } from '@/modules/home/homeTabs'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { go } from '@/modules/utils/go'
import { VOPatrolControl } from './vos/VOPatrolControl'

/** What has been found, and the score prize once it is reached. */
function duePrizes(): Drop[] {
  const { patrolData, tabledata } = VOPatrolControl.getInstance()
  const hasScore = VOPatrolControl.getInstance().checkReceiveScorePrize()
  return [...patrolData.patrolCommonPrize, ...(hasScore ? tabledata!.prizes : [])]
}

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () => (isTabUnlocked(HomeTab.patrol) ? duePrizes() : []),
    open: () => go.homeTab(HomeTab.patrol),
  })
