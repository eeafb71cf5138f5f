import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewFriendApply } from '@/guicode/viewuicode/game_social'
import { fitToList } from '@/modules/panels/fitToList'
import { isComing } from '@/modules/panels/replies'
import { myfriend, SendMyFriend } from '@/modules/protocol/myfriend'
import { single } from '@/utils/single'
import { socialScenes } from '../scenes'
import { showFriend } from './showFriend'
import { VOFriendControl } from './vos/VOFriendControl'

/** Those who ask to be the player's friends. */
export class FriendApplyControl extends PanelControl<UI_ViewFriendApply> {
  static readonly getInstance = single(
    () => new FriendApplyControl(UI_ViewFriendApply, socialScenes.applications),
  )

  private readonly store = VOFriendControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_refuse_all.onClick(this, () => SendMyFriend.__cs__p_friend_delallapply({}))
    this.view.m_btn_not_accept.onClick(this, () => this.store.switchApplications())
  }

  override updateOnShow(): void {
    this.watch(this.store, 'FRIEND_APPLY_LIST_CHANGE')
    this.keepFresh(() => SendMyFriend.__cs__p_friend_getapplydata({}))
  }

  protected override draw(): void {
    const { view, store } = this
    view.m_list_people.fill(store.applications, (row, one) => showFriend(row, one, 'applicant'))
    fitToList(view, view.m_list_people)
    view.c_list_state.pageIf('people', store.applyFriendNum || isComing(myfriend.Friend_GetApplyData))
    view.m_btn_not_accept.selected = !store.m_isOpen
  }
}
