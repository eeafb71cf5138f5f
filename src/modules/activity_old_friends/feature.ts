import { eventNews, refreshEvents } from '@/modules/activitys/events'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { openOldFriends } from './openOldFriends'
import { VoReturnPlayerControl } from './panel_return_player/VoReturnPlayerControl'
import { FRIEND_IS_FULL, ReturnTasks } from './sides'
import { hasFinishedReturnTask, VoOldFriendsMainControl } from './VoOldFriendsMainControl'

export function plugIn(): void {
  const store = VoOldFriendsMainControl.getInstance()
  store.on('FRIENDS_CHANGE', store, refreshEvents)
  AreaButtonsControl.getInstance().add(EntranceId.oldFriends, {
    open: openOldFriends,
    wanted: () => store.isOpen,
    prizes: () => store.duePrizes,
    redPoint: () => hasFinishedReturnTask(ReturnTasks.cards),
    changes: [[eventNews, 'EVENT_NEWS']],
  })

  RecieveRole.handle({
    __sc__p_role_syncoldfrienddata: data => store.responesRoleSyncOldFriendData(data),
    __sc__p_role_oldfriendgetbindplayerinfo: reply =>
      VoReturnPlayerControl.getInstance().responesOldFriendGetBindPlayerInfo(reply),
    __sc__p_role_oldfriendbind: rewarded({ refusals: { [FRIEND_IS_FULL]: 'old_player_bound_max_tip' } }),
    __sc__p_role_oldfriendsign: rewarded(),
    __sc__p_role_oldfriendactivityget: rewarded(),
    __sc__p_role_oldfriendshare: rewarded(),
    __sc__p_role_oldfriendgetbindnumberreward: rewarded(),
    __sc__p_role_oldfriendgetsumactivityreward: rewarded(),
  })
}
