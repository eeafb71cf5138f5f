import { word } from '@/globals/word'
import type { UI_ViewVibrantPlayerMain } from '@/guicode/viewuicode/activity_old_friends'
import { PartControl } from '@/modules/panels/PartControl'
import { showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { SendRole } from '@/modules/protocol/role'
import { dailyPointsToCome } from '@/modules/task/shownTask'
import { giftsToTake, VoOldFriendsMainControl } from '../VoOldFriendsMainControl'
import { OldPlayerInviteControl } from './OldPlayerInviteControl'

/** The active player's side: the own code, and gifts for returners and for activity. */
export class VibranplayerControl extends PartControl<UI_ViewVibrantPlayerMain> {
  private readonly store = VoOldFriendsMainControl.getInstance()
  declare private tabs: Tabs<'invite' | 'invited' | 'activity'>

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    this.tabs = new Tabs(
      this,
      {
        invite: {
          title: 'old_friends_tab_invite',
          part: new OldPlayerInviteControl(view.m_ItemPlayerInvite),
        },
        invited: {
          title: 'old_friends_tab_invited',
          prizes: () => giftsToTake(store.inviteGifts),
        },
        activity: {
          title: 'old_friends_tab_activity',
          prizes: () => giftsToTake(store.activityGifts),
        },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_type },
    )
  }

  override updateOnShow(): void {
    this.tabs.openLit('invite')
  }

  protected override draw(): void {
    if (this.tabs.current === 'invited') this.showInviteGifts()
    if (this.tabs.current === 'activity') this.showActivityGifts()
    standBelow(this.view.m_host, this.view.m_list_task)
  }

  private showInviteGifts(): void {
    this.view.m_list_task.fill(this.store.inviteGifts, (row, gift) =>
      showTask(row, {
        ...gift,
        title: gift.goal + word('invite_player_task_content'),
        claim: () => SendRole.__cs__p_role_oldfriendgetbindnumberreward({ index: gift.id }),
      }),
    )
  }

  private showActivityGifts(): void {
    const pointsToCome = dailyPointsToCome(this.store.m_friendsData?.endTime ?? 0)
    this.view.m_list_task.fill(this.store.activityGifts, (row, gift) =>
      showTask(row, {
        ...gift,
        isOver: gift.goal - gift.count > pointsToCome,
        title: word('activitve_gift_task_content') + gift.goal,
        claim: () => SendRole.__cs__p_role_oldfriendgetsumactivityreward({ index: gift.id }),
      }),
    )
  }
}
