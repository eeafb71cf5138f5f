import { browser, MiniGame } from '@/engine/browser'
import { GameConfig } from '@/globals/GameConfig'
import { callPage, PageGlobals } from '@/globals/PageGlobals'
import type { UI_ViewRankFriend } from '@/guicode/viewuicode/game_social'
import { WechatOfficialControl } from '@/modules/game_setting/panel_wechat_official/WechatOfficialControl'
import { hint } from '@/modules/hint/hint'
import { PartControl } from '@/modules/panels/PartControl'
import { Tabs } from '@/modules/panels/Tabs'
import { ShareControl } from '@/modules/share/ShareControl'
import { pageRect } from '@/uikit/pageRect'

const INVITATION = 21

/** WeChat and QQ know the player's friends. */
export const hasHostRanking = (): boolean =>
  PageGlobals.isWeChatGame() &&
  browser.miniGameType() < 2 &&
  !PageGlobals.isQucikGame() &&
  !PageGlobals.is4399Game() &&
  !browser.onAlipayMiniGame

/** The game never learns who those friends are: the host draws their ranking, over the place that is kept for it. */
export class RankFriendControl extends PartControl<UI_ViewRankFriend> {
  private m_showType = 0

  override initOnceWhenOnShow(): void {
    const { m_btn_share_invite, m_btn_attention, m_list_tab } = this.view
    m_btn_share_invite.onClick(this, () =>
      ShareControl.getInstance().shareMessageByID(() => hint('邀请好友成功'), INVITATION),
    )
    m_btn_attention.onClick(this, this.tellHowToFollow)
    new Tabs(
      this,
      {
        trophies: { title: 'social_rank_trophies', opened: () => this.showRank(0) },
        cooperation: { title: 'social_rank_cooperation', opened: () => this.showRank(1) },
      },
      { list: m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    // The account to follow is one of WeChat.
    this.view.m_btn_attention.visible = browser.miniGameType() === MiniGame.weChat
    this.view.m_btn_share_invite.visible =
      !PageGlobals.get__isForbidSharing() && GameConfig.isShowOrHideInviteFriends()
  }

  override updateOnHide(): void {
    callPage('__removeOpenDataView')
  }

  /** What the host draws lies over all panels, so it gives way meanwhile. */
  private tellHowToFollow(): void {
    callPage('__removeOpenDataView')
    WechatOfficialControl.getInstance().openScene(() => this.isOnStage && this.showRank(this.m_showType))
  }

  private showRank(type: number): void {
    this.m_showType = type
    const { m_panel_wx: place } = this.view
    callPage('__postOpenDataMessage', { act: 'showRank', type, height: place.height }, pageRect(place))
  }
}
