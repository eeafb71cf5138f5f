import { panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { setting } from '@/modules/utils/setting'
import { VoOldFriendsMainControl } from './VoOldFriendsMainControl'

const openPage = panelOnDemand(
  () => import('./ActivityOldFriendsMainControl'),
  'ActivityOldFriendsMainControl',
)

export function openOldFriends(): void {
  const store = VoOldFriendsMainControl.getInstance()
  if (!store.hasTrophiesEnough)
    hint('old_friend_score_condition_tip', setting('old_friend_active_cond_score'))
  else if (!store.isOpen) hint('live_share_invitate_activity_close')
  else openPage()
}
