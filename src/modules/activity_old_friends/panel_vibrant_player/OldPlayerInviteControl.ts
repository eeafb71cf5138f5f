import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import type { UI_ViewPlayerInvite } from '@/guicode/viewuicode/activity_old_friends'
import { copyId } from '@/modules/gameRole/showRoleCard'
import { showDrops } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { SendRole } from '@/modules/protocol/role'
import { ShareControl } from '@/modules/share/ShareControl'
import { setting } from '@/modules/utils/setting'
import { INVITE_SHARE } from '../sides'
import { VoOldFriendsMainControl } from '../VoOldFriendsMainControl'

const COPYING_MINI_GAMES: readonly number[] = [
  MiniGame.huawei,
  MiniGame.vivo,
  MiniGame.oppo,
  MiniGame.toutiao,
  MiniGame.qq,
]
const COPYING_APP_CHANNELS = [3, 5]

/** Some hosts can't share a message: there the code is copied instead. */
const onlyCopies = (): boolean =>
  PageGlobals.get__isForbidSharing() ||
  COPYING_MINI_GAMES.includes(browser.miniGameType()) ||
  PageGlobals.isQucikGame() ||
  browser.onAlipayMiniGame ||
  (browser.isConchApp &&
    (COPYING_APP_CHANNELS.includes(PageGlobals.get__platform_weiduan()) || PageGlobals.isOnIOS()))

/** The own invite code, and the present for passing it on. */
export class OldPlayerInviteControl extends PartControl<UI_ViewPlayerInvite> {
  private readonly store = VoOldFriendsMainControl.getInstance()

  private get record() {
    return this.store.m_friendsData!.activeData
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_copy.onClick(this, () => copyId(this.record.myCode))
    this.view.m_btn_bound.onClick(this, this.share)
  }

  protected override draw(): void {
    const { view, record, store } = this
    // A further friend's code would be refused, but the first invitation still brings its present.
    const mayInvite = !store.isFull || !record.shared
    view.m_txt_id.text = record.myCode
    view.m_btn_bound.visible = mayInvite
    view.c_plat_state.pageIf('copies', mayInvite && onlyCopies())
    showDrops(view.m_present.m_list_bound_award, setting('active_olayer_share_reward'), cell =>
      cell.c_state.pageIf('claimed', record.shared),
    )
  }

  private share(): void {
    const { myCode } = this.record
    const claim = (): void => void (this.record.shared || SendRole.__cs__p_role_oldfriendshare({}))
    if (onlyCopies()) {
      copyId(myCode)
      claim()
    } else
      ShareControl.getInstance().shareMessageByID(claim, INVITE_SHARE, INVITE_SHARE, '', undefined, myCode)
  }
}
