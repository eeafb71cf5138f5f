/*
 * Registers two places where prizes may lie unclaimed, what friends have brought and the finished
 * invitation tasks, each with the panel that hands them out. The prizes are functions, so they are
 * worked out when asked for.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { openBondedFriends } from './deedFriendWays'
import { InviteTasks } from './deedKinds'
import { VODeedFriendControl } from './vos/VODeedFriendControl'

const openTasks = panelOnDemand(() => import('./panel/DeedFriendNewControl'), 'DeedFriendNewControl')

export const plugIn = (): void =>
  void prizePlaces.push(
    { prizes: () => VODeedFriendControl.getInstance().duePrizes, open: openBondedFriends },
    { prizes: () => VOTaskControl.getInstance().duePrizesOf(InviteTasks.list), open: openTasks },
  )
