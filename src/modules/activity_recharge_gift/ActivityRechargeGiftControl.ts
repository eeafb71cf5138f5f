/*
 * Shows the packs on sale as a shelf of gears. The gears are looked up by the event type rather
 * than by the opened activity, and the same list decides the page state, the line of text and the
 * shelf.
 */
import { UI_ViewActivityRechargeGift } from '@/guicode/viewuicode/activity_recharge_gift'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf, sellsOn } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import { single } from '@/utils/single'
import { rechargeGiftScenes } from './scenes'

/** The packs that sell the shells of the ocean adventure. */
export class ActivityRechargeGiftControl extends EventPage<UI_ViewActivityRechargeGift> {
  static readonly getInstance = single(
    () => new ActivityRechargeGiftControl(UI_ViewActivityRechargeGift, rechargeGiftScenes.main),
  )

  protected override draw(): void {
    const gears = gearsOf(EventType.shellPacks)
    // An empty list turns the page for packs off.
    this.view.c_isOver.pageIf('packs', gears.length)
    this.view.m_txt_line.visible = sellsOn(gears)
    showGears(this.view.m_list_gift, gears)
  }
}
