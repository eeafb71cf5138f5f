/*
 * Draws the exchange: what the player holds of its currency, the goods, and a dialog fitted to
 * their list. The goods belong to an event of their own type, looked up among the running ones,
 * and not to the activity of this page.
 */
import { UI_ViewGodAndDevilShop } from '@/guicode/viewuicode/activity_god_and_devil'
import { EventType } from '@/modules/activitys/EventType'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGoods } from '@/modules/activitys/kit/goodsShelf'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { fitToList } from '@/modules/panels/fitToList'
import { single } from '@/utils/single'
import { godScenes } from '../scenes'

export class GodVSDemonExchangeControl extends EventPage<UI_ViewGodAndDevilShop> {
  static readonly getInstance = single(
    () => new GodVSDemonExchangeControl(UI_ViewGodAndDevilShop, godScenes.exchange),
  )

  protected override draw(): void {
    const { view } = this
    const goods = goodsOf(VOActivityControl.getInstance().running(EventType.godExchange)?.m_atyID ?? 0)
    // One currency is shown, the first cost of the first good. Without goods there is no cost to
    // pass on.
    showPurse(view.m_loader_icon, view.m_txt_num, goods[0]?.exchangeData.commonCost[0])
    showGoods(view.m_list_shop, goods)
    fitToList(view, view.m_list_shop)
  }
}
