import { panelOnDemand } from '@/common/subloading/onDemand'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { InviteTasks } from './deedKinds'

const openTasks = panelOnDemand(() => import('./panel/DeedFriendNewControl'), 'DeedFriendNewControl')

export const plugIn = (): void =>
  void prizePlaces.push({
    prizes: () => VOTaskControl.getInstance().duePrizesOf(InviteTasks.list),
    open: openTasks,
  })
