import type { UI_ViewReturnFriendsMain } from '@/guicode/viewuicode/activity_old_friends'
import { PartControl } from '@/modules/panels/PartControl'
import { Tabs } from '@/modules/panels/Tabs'
import { checkShowOrHideCard } from '../cardDiscount'
import { ReturnTasks } from '../sides'
import { hasFinishedReturnTask, VoOldFriendsMainControl } from '../VoOldFriendsMainControl'
import { PlayerActiveGiftControl } from './PlayerActiveGiftControl'
import { PlayerBoundGiftControl } from './PlayerBoundGiftControl'
import { PlayerMonthCardDiscountControl } from './PlayerMonthCardDiscountControl'
import { PlayerReturnSignControl } from './PlayerReturnSignControl'

/** The returning player's side: its four tabs. */
export class ReturnPlayerControl extends PartControl<UI_ViewReturnFriendsMain> {
  override initOnceWhenOnShow(): void {
    const { view } = this
    const store = VoOldFriendsMainControl.getInstance()
    new Tabs(
      this,
      {
        bind: {
          title: 'old_friends_tab_bind',
          part: new PlayerBoundGiftControl(view.m_itemCelebrationBound),
        },
        sign: {
          title: 'old_friends_tab_sign',
          part: new PlayerReturnSignControl(view.m_itemCelebrationReturnSign),
          prizes: () => store.signGift,
        },
        gift: {
          title: 'old_friends_tab_gift',
          part: new PlayerActiveGiftControl(view.m_itemCelebrationGift),
          prizes: () => store.returnPrizes,
        },
        cards: {
          title: 'old_friends_tab_cards',
          part: new PlayerMonthCardDiscountControl(view.m_itemMonthCardDiscount),
          wanted: () => !checkShowOrHideCard(),
          redPoint: () => hasFinishedReturnTask(ReturnTasks.cards),
        },
      },
      { list: view.m_list_tab, fillsWidth: true },
    )
  }
}
