/*
 * Offers a box that matches the scene id from the host's feed and leads the player on when it is
 * confirmed. `getTTFeedAlert` must say yes first, since it stores the id that the view and the
 * confirm button read later.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewTTFeedAlert } from '@/guicode/viewuicode/basic_component'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { alertScenes } from '../scenes'

const PATROL_TAB = 5
const SHOP_TAB = 1

/** Where each entry of the host's feed leads. */
const WAYS: Readonly<Record<number, () => void>> = {
  1: () => go.homeTab(PATROL_TAB),
  2: () => go.mythicPlus(),
  3: () => go.homeTab(SHOP_TAB),
}

/** Invites the player to what the host's feed promised when it started the game. Once a run. */
export class TTFeedAlertControl extends PanelControl<UI_ViewTTFeedAlert> {
  static readonly getInstance = single(() => new TTFeedAlertControl(UI_ViewTTFeedAlert, alertScenes.feed))

  private isTTFeedShow = false
  private m_FeedSceneId = 0

  /** Whether to open the box now. */
  getTTFeedAlert(): boolean {
    const scene = Number(PageGlobals.getTTFeedSceneID())
    // An id without an entry in `WAYS`, `NaN` included, gives false and doesn't use up the one
    // showing. With id 2 the first call gives true, the next one false.
    if (this.isTTFeedShow || !WAYS[scene]) return false
    this.isTTFeedShow = true
    this.m_FeedSceneId = scene
    return true
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => {
      this.hideScene()
      WAYS[this.m_FeedSceneId]?.()
    })
    this.view.m_btn_close.onClick(this, () => {
      this.hideScene()
      // Only closing moves on to the next pop-up; confirming goes where `WAYS` leads instead.
      go.nextPopUp()
    })
  }

  override updateOnShow(): void {
    this.view.c_sceneType.selectedIndex = this.m_FeedSceneId
    PlatformSdkControl.getInstance().onReportTTScene()
  }

  override updateOnHide(): void {
    SendRole.__cs__p_role_douyinzhiwanrepormessage({})
  }
}
