import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewFriendsActivityMain } from '@/guicode/viewuicode/activity_old_friends'
import { eventNews } from '@/modules/activitys/events'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { Tabs } from '@/modules/panels/Tabs'
import { single } from '@/utils/single'
import { ReturnPlayerControl } from './panel_return_player/ReturnPlayerControl'
import { VibranplayerControl } from './panel_vibrant_player/VibranplayerControl'
import { oldFriendsScenes } from './scenes'
import { VoOldFriendsMainControl } from './VoOldFriendsMainControl'

/** The old friends' event: the page of the side that the role is on. */
export class ActivityOldFriendsMainControl extends PanelControl<UI_ViewFriendsActivityMain> {
  static readonly getInstance = single(
    () => new ActivityOldFriendsMainControl(UI_ViewFriendsActivityMain, oldFriendsScenes.main),
  )

  private readonly store = VoOldFriendsMainControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const sides = {
      active: {
        part: new VibranplayerControl(view.m_ItemVibrantPlayerMain),
        wanted: () => !store.serverType,
      },
      returning: {
        part: new ReturnPlayerControl(view.m_itemReturnFriendsMain),
        wanted: () => store.serverType,
      },
    }
    new Tabs(this, sides, { pages: view.c_type })
    view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp(
        store.serverType ? 'old_backfriends_show_help' : 'old_friends_show_help',
      ),
    )
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
  }

  protected override draw(): void {
    const { view, store } = this
    if (!store.isOpen) this.hideScene()
    const call = word(store.isFull ? 'old_friends_full' : 'old_friends_call')
    view.m_txt_greeting.text = store.serverType ? word('old_friends_welcome') : call
    this.countdown(view.m_txt_time, store.m_friendsData?.endTime)
  }
}
