import { PanelControl } from '@/common/scene/PanelControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewSocialMain } from '@/guicode/viewuicode/game_social'
import { VODeedFriendControl } from '@/modules/deedfriend/vos/VODeedFriendControl'
import { ApprenticeControl } from '@/modules/game_apprentice/ApprenticeControl'
import { mayOpenApprentices } from '@/modules/game_apprentice/apprenticeWays'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { hint } from '@/modules/hint/hint'
import { Tabs } from '@/modules/panels/Tabs'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { MyFriendMainControl } from '../panel_myfriend/MyFriendMainControl'
import { VOFriendControl } from '../panel_myfriend/vos/VOFriendControl'
import { hasHostRanking, RankFriendControl } from '../panel_rankFriend/RankFriendControl'
import { socialScenes } from '../scenes'
import type { SocialPage } from '../socialWays'

/** The social page: masters and apprentices, friends, and the host's ranking of friends. */
export class SocialMainControl extends PanelControl<UI_ViewSocialMain> {
  static readonly getInstance = single(() => new SocialMainControl(UI_ViewSocialMain, socialScenes.main))

  private readonly friends = VOFriendControl.getInstance()
  private readonly apprentices = VoApprenticePageControl.getInstance()
  private readonly invited = VODeedFriendControl.getInstance()
  private page: SocialPage = 'friends'
  declare private tabs: Tabs<SocialPage>

  openScene(page?: SocialPage): void {
    const { isAvailable, hasGraduatedAll } = this.apprentices
    this.page = page ?? (isAvailable && !hasGraduatedAll ? 'apprentice' : 'friends')
    if (this.isOnStage) this.tabs.open(this.page)
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.tabs = new Tabs(
      this,
      {
        apprentice: {
          title: 'social_tab_apprentice',
          part: new ApprenticeControl(view.m_panel_apprentice),
          mayOpen: mayOpenApprentices,
          isShut: () => !this.apprentices.isAvailable,
          redPoint: () => this.apprentices.hasNews,
        },
        friends: {
          title: 'social_tab_friends',
          part: new MyFriendMainControl(view.m_myFriend),
          redPoint: () => this.friends.applyFriendNum || this.invited.hasPrizes,
        },
        ranking: {
          title: 'social_tab_ranking',
          part: new RankFriendControl(view.m_panel_rankFriend),
          wanted: hasHostRanking,
          mayOpen: isWeChat,
          isShut: () => !PageGlobals.isWxGame(),
        },
      },
      { list: view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.watch(this.friends, 'FRIEND_APPLY_LIST_CHANGE')
    this.watch(this.apprentices, 'MENTORSHIP_PAGE_CHANGE')
    this.watch(this.invited, 'DEED_FRIEND_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    this.tabs.open(this.page)
  }

  /** It comes back on the same page when a panel above it closes. */
  protected override draw(): void {
    this.page = this.tabs.current
  }
}

function isWeChat(): boolean {
  if (!PageGlobals.isWxGame()) hint('function_open_coming')
  return PageGlobals.isWxGame()
}
