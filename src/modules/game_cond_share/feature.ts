/*
 * Connects the friend share to home and to the server. Data comes in at login and by later syncs;
 * both go through `take` into the store, whose event is the one the home button lists under
 * `changes`. The button's conditions, prizes and countdown are functions over the store's newest
 * share.
 */
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { mayInvite } from '@/modules/deedfriend/deedFriendWays'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { type PTCL_T_Role_CondShareData, RecieveRole } from '@/modules/protocol/role'
import { condShareCD, VoCondShareControl } from './vo/VoCondShareControl'

const openPanel = panelOnDemand(() => import('./CondShareControl'), 'CondShareControl')

export function plugIn(): void {
  const store = VoCondShareControl.getInstance()
  // The key holds the share's id, so it must be built anew when another share becomes the last.
  // Without a share it ends in 0.
  const countdown = (): string => condShareCD(store.last?.row.id ?? 0)
  const take = ({ condshare }: { condshare: PTCL_T_Role_CondShareData }): void => {
    store.condShareData = condshare
  }
  AreaButtonsControl.getInstance().add(EntranceId.friendHelp, {
    open: openPanel,
    // Where links lead nowhere, no friend can come.
    wanted: () =>
      !!store.last &&
      (mayInvite() || store.last.isGetReward) &&
      GameCDControl.getInstance().getLeftSecond(countdown()) > 0,
    // Empty after claiming, although `isGetReward` is still true then.
    prizes: () => (store.last?.isGetReward && !store.last.bReceive ? store.last.row.prize : []),
    countdown: { key: countdown },
    changes: [[store, 'COND_SHARE_DATE']],
  })
  RecieveLogin.handle({ __sc__p_role_synroledata: take })
  RecieveRole.handle({ __sc__p_role_syncondsharedata: take, __sc__p_role_condsharereceiveprize: rewarded() })
}
