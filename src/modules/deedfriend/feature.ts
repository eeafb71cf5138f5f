/*
 * Connects the invitation feature to the home page, the server's replies and the bind request. Two
 * entrances share one place in turn: the boxes while there is a current one, then the daily
 * invitation. Replies about friends go to the store, whose change event makes the entrances look
 * again.
 */
import type { Changes } from '@/modules/home/changes'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveDeedFriend } from '@/modules/protocol/deedfriend'
import { RecieveTask } from '@/modules/protocol/task'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import { LogUtils } from '@/utils/LogUtils'
import { mayInvite, openDailyInvite, openInviteBox } from './deedFriendWays'
import { InviteTasks } from './deedKinds'
import { VODeedFriendControl } from './vos/VODeedFriendControl'

export function plugIn(): void {
  const store = VODeedFriendControl.getInstance()
  const tasks = VOTaskControl.getInstance()
  const entrances = AreaButtonsControl.getInstance()
  // Both entrances need both sources, since each asks about the boxes, which depend on tasks, and
  // shows prizes.
  const changes: Changes = [
    [store, 'DEED_FRIEND_CHANGE'],
    [tasks, 'TASK_CHANGE'],
  ]

  // The daily invitation takes the place of the boxes when they are all taken.
  entrances.add(EntranceId.deedFriend, {
    open: openInviteBox,
    wanted: () => !!store.getCurrentTask(),
    prizes: () => tasks.duePrizesOf(InviteTasks.box),
    changes,
  })
  entrances.add(EntranceId.invitation, {
    open: openDailyInvite,
    // There is also no current box where inviting is impossible and none is finished, so mayInvite
    // is asked again here.
    wanted: () => !store.getCurrentTask() && !!store.dailyTask && mayInvite(),
    prizes: () => tasks.duePrizesOf(InviteTasks.daily),
    changes,
  })

  go.bindMaster = () => store.checkIsNeedBindMaster()

  RecieveDeedFriend.handle({
    __sc__p_role_synsharedata: ({ shareData }) => store.recieveData(shareData),
    // The player has not asked for it, so a refusal is nothing to them.
    __sc__p_role_sharebindmaster: ({ errorcode }) => LogUtils.log('bind master', errorcode),
    __sc__p_role_sharereceiveshareprize: rewarded(),
    __sc__p_role_sharereceiverankprize: rewarded(),
  })
  // This comes for the taking of any task; the store itself tells whether the daily one was meant.
  RecieveTask.handle({ __sc__p_role_taketask: () => store.countDailyPrize() })
}
