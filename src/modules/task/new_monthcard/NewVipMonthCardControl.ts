import { UI_ViewNewVipMonthCard } from '@/guicode/viewuicode/game_mall'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { mallScenes } from '@/modules/mall/scenes'
import { showLines } from '@/modules/mall/shelves/lines'
import { single } from '@/utils/single'
import { cardLines } from './cardLines'

/** The page of the month cards. Whether one is held is `VoNewMonthCardControl`'s to say. */
export class NewVipMonthCardControl extends EventPage<UI_ViewNewVipMonthCard> {
  static readonly getInstance = single(
    () => new NewVipMonthCardControl(UI_ViewNewVipMonthCard, mallScenes.monthCards),
  )

  protected override draw(): void {
    showLines(this.view.m_list_card, cardLines(), this)
  }
}
