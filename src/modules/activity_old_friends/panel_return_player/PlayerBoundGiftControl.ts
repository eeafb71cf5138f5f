import { word } from '@/globals/word'
import type { UI_ViewCelebrationBound } from '@/guicode/viewuicode/activity_old_friends'
import { ask } from '@/modules/alert/ask'
import type { FoundPlayer } from '@/modules/alert/panel_normal_alert/AlertControl'
import { showDrops } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { SendRole } from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { codeOf } from '@/utils/typed'
import { VoOldFriendsMainControl } from '../VoOldFriendsMainControl'
import { VoReturnPlayerControl } from './VoReturnPlayerControl'

/** Takes a friend's invite code, for a present. */
export class PlayerBoundGiftControl extends PartControl<UI_ViewCelebrationBound> {
  private readonly search = VoReturnPlayerControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, search } = this
    view.m_btn_bound.onClick(this, () =>
      search.requestOldFriendGetBindPlayerInfo(codeOf(view.m_txt_friend_id.text)),
    )
  }

  override updateOnShow(): void {
    this.hear(this.search, 'FRIEND_FOUND', this.showSencondConfirm)
  }

  protected override draw(): void {
    const { view } = this
    const isBind = VoOldFriendsMainControl.getInstance().m_friendsData?.backData.isBind
    view.c_isBound.pageIf('bound', isBind)
    showDrops(view.m_present.m_list_bound_award, setting('return_player_bound_reward'), cell =>
      cell.c_state.pageIf('claimed', isBind),
    )
  }

  /** Binds the player that is shown, whatever stands in the field by then. */
  private showSencondConfirm(friend: FoundPlayer): void {
    const { code } = friend
    const bind = (): void => SendRole.__cs__p_role_oldfriendbind({ code })
    ask(word('player_bound_tips'), 'link', bind, { player: friend })
  }
}
