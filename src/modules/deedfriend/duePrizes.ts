import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { openBondedFriends, openDailyInvite } from './deedFriendWays'
import { InviteTasks } from './deedKinds'
import { VODeedFriendControl } from './vos/VODeedFriendControl'

const openTasks = panelOnDemand(() => import('./panel/DeedFriendNewControl'), 'DeedFriendNewControl')
const tasksOf = (showType: number) => () => VOTaskControl.getInstance().duePrizesOf(showType)

export const plugIn = (): void =>
  void prizePlaces.push(
    { prizes: () => VODeedFriendControl.getInstance().duePrizes, open: openBondedFriends },
    { prizes: tasksOf(InviteTasks.list), open: openTasks },
    { prizes: tasksOf(InviteTasks.daily), open: openDailyInvite },
  )
