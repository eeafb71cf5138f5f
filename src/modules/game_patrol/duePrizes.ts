import { isTabUnlocked } from '@/modules/home/control/TabBar'
import { HomeTab } from '@/modules/home/homeTabs'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { go } from '@/modules/utils/go'
import { VOPatrolControl } from './vos/VOPatrolControl'

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () => (isTabUnlocked(HomeTab.patrol) ? VOPatrolControl.getInstance().duePrizes : []),
    open: () => go.homeTab(HomeTab.patrol),
  })
