import { UI_ViewDuelMatchShop } from '@/guicode/viewuicode/activity_duel_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { duelScenes } from '../scenes'
import { VoDuelMatchControl } from '../vos/VoDuelMatchControl'

export class DuelMatchShopControl extends EventPage<UI_ViewDuelMatchShop> {
  static readonly getInstance = single(() => new DuelMatchShopControl(UI_ViewDuelMatchShop, duelScenes.shop))

  protected override draw(): void {
    const store = VoDuelMatchControl.getInstance()
    showGears(this.view.m_list_shop, store.gearsOnSale(this.activity))
    fitToList(this.view, this.view.m_list_shop)
    // The last duel may end while it is open.
    this.redrawAt(store.checkCurrentTimeInfo(this.activity).end)
  }
}
