import { secondsUntil } from '@/common/time/serverClock'
import { timer } from '@/engine/Timer'
import { UI_ViewDuelMatchShop } from '@/guicode/viewuicode/activity_duel_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { single } from '@/utils/single'
import { duelScenes } from '../scenes'
import { VoDuelMatchControl } from '../vos/VoDuelMatchControl'

export class DuelMatchShopControl extends EventPage<UI_ViewDuelMatchShop> {
  static readonly getInstance = single(() => new DuelMatchShopControl(UI_ViewDuelMatchShop, duelScenes.shop))

  /** The last duel may end while it is open. */
  override updateOnShow(): void {
    const { end } = VoDuelMatchControl.getInstance().checkCurrentTimeInfo(this.activity)
    timer.once(1000 * secondsUntil(end), this, this.redraw)
  }

  protected override draw(): void {
    showGears(this.view.m_list_shop, VoDuelMatchControl.getInstance().gearsOnSale(this.activity))
  }
}
